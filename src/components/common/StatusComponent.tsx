import { memo, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Images } from '@/constants/images';
import { wp } from '@/constants/sizes';
import { useTheme, useThemeAwareObject, type Theme } from '@/theme';
import { Icon } from './Icon';
import { spokenSign } from './spokenSign';
import { SvgIcon } from './SvgIcon';
import { dressed, RowText } from './Text';

/** Status names as the cloud writes them; a thermostat's large badge takes the name followed by "_thermostat". */
export const Status = {
  Criticial: 'critical',
  Minor: 'minor',
  Reminder: 'reminder',
  Offline: 'offline',
  Online: 'online',
  NoAccess: 'no access',
  NeedsAttention: 'needsAttention',
  OfflineThermostat: 'offline_thermostat',
  NoAccessThermostat: 'no access_thermostat',
} as const;

export const StatusName = {
  Criticial: 'Critical Error',
  Minor: 'Minor Error',
  Reminder: 'Reminder',
  Offline: 'Offline',
  Online: 'OK',
  NoAccess: 'No Access',
  NeedsAttention: 'Needs Attention',
} as const;

type Colors = Theme['colors'];

interface Look {
  label: string;
  icon: (colors: Colors, size: number) => ReactNode;
}

const BADGE = 21;

const circle = (color: string, size: number, icon: ReactNode) => (
  <View
    style={[
      circleStyles.circle,
      { backgroundColor: color, width: size, height: size, borderRadius: size / 2 },
    ]}
  >
    {icon}
  </View>
);

const picture = (Image: typeof Images.SVGs.reminder, size: number, fill?: string) => (
  <SvgIcon Image={Image} fill={fill} width={size} height={size} />
);

const looks: Record<string, Look> = {
  [Status.Criticial]: {
    label: StatusName.Criticial,
    icon: ({ status }, size) => <Icon name="warning" size={size} color={status.critical} />,
  },
  [Status.Minor]: {
    label: StatusName.Minor,
    icon: ({ status }, size) => picture(Images.SVGs.minorError, size, status.minor),
  },
  [Status.Reminder]: {
    label: StatusName.Reminder,
    icon: ({ status }, size) => picture(Images.SVGs.reminder, size, status.reminder),
  },
  [Status.Offline]: {
    label: StatusName.Offline,
    icon: ({ status, background }, size) =>
      circle(
        status.no_access,
        Math.max(size, BADGE),
        <Icon name="wifi-off" size={(size * 3) / 4} color={background.primary} />,
      ),
  },
  [Status.Online]: {
    label: StatusName.Online,
    icon: ({ status }, size) => <Icon name="checkmark-circle" size={size} color={status.online} />,
  },
  [Status.NoAccess]: {
    label: StatusName.NoAccess,
    icon: ({ status }, size) =>
      circle(status.no_access, Math.max(size, BADGE), picture(Images.SVGs.noAccess, size, status.no_access)),
  },
  [Status.NeedsAttention]: {
    label: StatusName.NeedsAttention,
    icon: (_colors, size) => picture(Images.SVGs.needsAttentionIcon, size),
  },
  [Status.OfflineThermostat]: {
    label: '',
    icon: (_colors, size) => picture(Images.SVGs.thermostatIcons.wifiOff, size),
  },
  [Status.NoAccessThermostat]: {
    label: '',
    icon: (_colors, size) => picture(Images.SVGs.thermostatIcons.noAccessThermostat, size),
  },
};

interface StatusComponentProps {
  status?: string;
  size?: string;
  showText?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A record's status as an icon, with its label when asked for. An unknown status shows neither. */
export const StatusComponent = memo(function StatusComponent({
  status = '',
  size,
  showText,
  style,
}: StatusComponentProps) {
  const { colors } = useTheme().theme;
  const styles = useThemeAwareObject(createStyles);
  const look = Object.hasOwn(looks, status) ? looks[status] : undefined;
  return (
    <View
      style={[styles.row, style]}
      {...(look && !showText && spokenSign(looks[status.replace('_thermostat', '')]?.label))}
    >
      {look && <View style={styles.icon}>{look.icon(colors, size === 'large' ? 40 : 20)}</View>}
      {showText && <RowText style={styles.label}>{look?.label}</RowText>}
    </View>
  );
});

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center' },
    icon: { minWidth: BADGE, alignItems: 'center' },
    // As wide as its column, which narrows with the phone.
    label: dressed(theme, { flexGrow: 1, flexShrink: 1, marginLeft: 5, fontSize: Math.min(17, wp(17)) }),
  });

const circleStyles = StyleSheet.create({ circle: { alignItems: 'center', justifyContent: 'center' } });
