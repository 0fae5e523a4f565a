import { View } from 'react-native';
import { SwitchView } from '@/components/common/buttons/SwitchView';
import { StringConstants } from '@/constants/strings';

const { ConnectedToZoneBoard, Zone1 } = StringConstants.TesmorInstaller.QrCode;

/** Whether a thermostat is on a zone board, and whether it is the one that talks to the equipment. */
export interface Zones {
  is_zone_board: boolean;
  is_zone_1: boolean;
}

interface ZoneSwitchesProps {
  zones: Zones;
  onChange: (zones: Zones) => void;
  disabled?: boolean;
}

export function ZoneSwitches({ zones, onChange, disabled }: ZoneSwitchesProps) {
  const { is_zone_board, is_zone_1 } = zones;
  return (
    <View>
      <SwitchView
        name={ConnectedToZoneBoard}
        isEnabled={is_zone_board}
        enableKey="is_zone_board"
        disabled={disabled}
        // Most often there is one thermostat, which is then the one of zone 1.
        onSwitchValueChangeKey={() => onChange({ is_zone_board: !is_zone_board, is_zone_1: !is_zone_board })}
      />
      {is_zone_board && (
        <SwitchView
          name={Zone1}
          isEnabled={is_zone_1}
          enableKey="is_zone_1"
          disabled={disabled}
          onSwitchValueChangeKey={() => onChange({ is_zone_board, is_zone_1: !is_zone_1 })}
        />
      )}
    </View>
  );
}
