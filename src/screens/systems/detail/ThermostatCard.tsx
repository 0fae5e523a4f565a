import { StyleSheet, View } from 'react-native';
import { OptionsButton } from '@/components/common/buttons/OptionsButton';
import { TextButton } from '@/components/common/buttons/TextButton';
import { Touchable } from '@/components/common/buttons/Touchable';
import { Spacing } from '@/components/common/layout';
import { Card } from '@/components/common/lists/Card';
import { Status, StatusComponent } from '@/components/common/StatusComponent';
import { SvgIcon } from '@/components/common/SvgIcon';
import { Text } from '@/components/common/Text';
import { type Drawing, Images } from '@/constants/images';
import { StringConstants } from '@/constants/strings';
import { ThermostatModelTypes } from '@/constants/thermostats';
import type { ThermostatRecord } from '@/store/records';
import { useThemeAwareObject, type Theme } from '@/theme';
import { shownTemperature } from './shownTemperature';

interface ThermostatCardProps {
  thermostat: ThermostatRecord;
  /** Absent while it is not known yet. */
  unitPreference?: string;
  onOpen: () => void;
  onOpenChart: () => void;
  onOpenOptions: () => void;
}

const { axoPlusSmartThermostat, axoTouchThermostat, tovrelLiteThermostat } = Images.SVGs.thermostatIcons;
const drawings: Record<string, Drawing> = {
  [ThermostatModelTypes.AxoPlus]: axoPlusSmartThermostat,
  [ThermostatModelTypes.AxoTouch]: axoTouchThermostat,
  [ThermostatModelTypes.Orvik]: axoTouchThermostat,
};
const silent: string[] = [Status.Offline, Status.NoAccess];

/** A thermostat with what it measures; a press opens its own screen. */
export function ThermostatCard({
  thermostat,
  unitPreference,
  onOpen,
  onOpenChart,
  onOpenOptions,
}: ThermostatCardProps) {
  const styles = useThemeAwareObject(createStyles);
  const { name, status, thermostat_model, temperature } = thermostat;
  const isSilent = silent.includes(status.name);
  return (
    <Card>
      <Touchable onPress={onOpen} style={styles.display}>
        <View style={styles.heading}>
          <SvgIcon
            Image={drawings[thermostat_model?.name ?? ''] ?? tovrelLiteThermostat}
            fill={styles.light.color}
            width={28}
            height={28}
          />
          <Text numberOfLines={1} style={styles.name}>
            {name}
          </Text>
        </View>
        <View style={styles.reading}>
          {isSilent ? (
            <StatusComponent status={`${status.name}_thermostat`} size="large" />
          ) : (
            <Text style={styles.temperature}>
              {unitPreference !== undefined && (shownTemperature(temperature, unitPreference) ?? '--')}
            </Text>
          )}
        </View>
      </Touchable>
      <View style={styles.foot}>
        <View style={styles.status}>
          <StatusComponent status={status.name} showText />
        </View>
        <OptionsButton of={name} onPress={onOpenOptions} />
      </View>
      <TextButton
        text={StringConstants.Thermostats.ViewPerformanceChart}
        onPress={onOpenChart}
        style={styles.chart}
      />
    </Card>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    display: { minHeight: 150, padding: 15, backgroundColor: colors.primary },
    heading: { flexDirection: 'row', alignItems: 'center', gap: Spacing.s },
    name: { flex: 1, color: colors.text.light },
    reading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
    temperature: { color: colors.text.light, fontSize: 56, lineHeight: 68, fontWeight: '300' },
    foot: {
      flexDirection: 'row',
      alignItems: 'center',
      paddingLeft: 15,
      paddingRight: Spacing.xs,
      paddingVertical: Spacing.xs,
      borderBottomWidth: 1,
      borderBottomColor: colors.stroke.divider,
    },
    status: { flex: 1 },
    chart: { alignSelf: 'flex-end', paddingHorizontal: 15 },
    light: { color: colors.icon.light },
  });
