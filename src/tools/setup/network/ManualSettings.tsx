import { StyleSheet, View } from 'react-native';
import { SwitchView } from '@/components/common/buttons/SwitchView';
import { TextField } from '@/components/common/fields/TextField';
import { StringConstants } from '@/constants/strings';
import { feedback } from '@/platform/feedback';
import type { ManualNetworkSettings } from '../../local/thermostat';
import { validIpRegex } from './ipAddress';

const { Alert } = StringConstants;

/** In the order in which they are shown and checked. */
export const advancedOptionsFields = [
  { id: 1, placeholder: 'ip address', edits: 'ipAddress' },
  { id: 2, placeholder: 'subnet mask', edits: 'subnetMask' },
  { id: 3, placeholder: 'gateway', edits: 'gateway' },
  { id: 4, placeholder: 'dns server', edits: 'dnsServer' },
] as const;

/** Says which address is wrong, if one is. */
export function areAddressesValid(settings: ManualNetworkSettings): boolean {
  if (!settings.dhcpEnabled) return true;
  const wrong = advancedOptionsFields.find(({ edits }) => !validIpRegex.test(settings[edits]));
  if (!wrong) return true;
  feedback.alert(`Invalid ${wrong.placeholder}`, Alert.Message.EnterValidIpAddress);
  return false;
}

interface ManualSettingsProps {
  settings: ManualNetworkSettings;
  onChange: (settings: ManualNetworkSettings) => void;
}

/** The thermostat's own address, for homes whose router gives none. Hidden addresses are kept. */
export function ManualSettings({ settings, onChange }: ManualSettingsProps) {
  const { dhcpEnabled } = settings;
  return (
    <View>
      <SwitchView
        name="use manual network settings"
        isEnabled={dhcpEnabled}
        enableKey="dhcpEnabled"
        onSwitchValueChangeKey={() => onChange({ ...settings, dhcpEnabled: !dhcpEnabled })}
        viewStyles={styles.row}
      />
      {dhcpEnabled &&
        advancedOptionsFields.map(({ id, placeholder, edits }) => (
          <TextField
            key={id}
            placeholder={placeholder}
            value={settings[edits]}
            onChangeText={(text) => onChange({ ...settings, [edits]: text })}
            keyboardType="numbers-and-punctuation"
          />
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: 0, borderTopWidth: 0, borderRightWidth: 0, backgroundColor: 'transparent' },
});
