import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Spacing, TOUCH_SIZE } from '@/components/common/layout';
import { Status, StatusComponent } from '@/components/common/StatusComponent';
import { Text } from '@/components/common/Text';
import { TextButton } from '@/components/common/TextButton';
import { Touchable } from '@/components/common/Touchable';
import { StringConstants } from '@/constants/strings';
import type { PartialDatamap } from '@/datamap';
import { useThemeAwareObject, type Theme } from '@/theme';
import { accessText, mayEdit, ThermostatAccessLevel } from './access';

/** What the host of a thermostat's own screen hands to it. */
export interface RemoteControlProps {
  dataMap?: PartialDatamap;
  accessLevel: string;
  thermostatId: string;
  /** The end of temporary access. */
  accessExpiration?: Date;
  /** Whether the screen shows the standard menus, not those of the dealer's set-up. */
  isCommissioned: boolean;
  toggleCommissioned: () => void;
  /** Asks for access, or for the homeowner. */
  accessButtonHandler: () => void;
}

const { CommissioningSetup, ContactHomeOwner, RequestEditAccess } = StringConstants.ThermostatRemoteControl;
const unreachable: Record<string, string> = {
  [ThermostatAccessLevel.Offline]: Status.OfflineThermostat,
  [ThermostatAccessLevel.Noaccess]: Status.NoAccessThermostat,
};

/** Says above a thermostat's own screen what the dealer may do with it, and switches its menus below. */
export function RemoteControlFrame({
  accessLevel,
  accessExpiration,
  isCommissioned,
  toggleCommissioned,
  accessButtonHandler,
  children,
}: RemoteControlProps & { children: ReactNode }) {
  const styles = useThemeAwareObject(createStyles);
  const isEditable = mayEdit(accessLevel);
  const obstacle = unreachable[accessLevel];
  return (
    <View style={styles.area}>
      <View style={[styles.banner, isEditable && styles.editable]}>
        <Text numberOfLines={2} style={styles.access}>
          {accessText(accessLevel, accessExpiration)}
        </Text>
        {!isEditable && (
          <Touchable onPress={accessButtonHandler} style={styles.button}>
            <Text numberOfLines={1} style={styles.buttonText}>
              {accessLevel === ThermostatAccessLevel.View ? RequestEditAccess : ContactHomeOwner}
            </Text>
          </Touchable>
        )}
      </View>
      {obstacle ? (
        <View style={styles.obstacle}>
          <StatusComponent status={obstacle} size="large" />
        </View>
      ) : (
        <>
          <View style={styles.area}>{children}</View>
          <View style={styles.setup}>
            <Text allowFontScaling={false} style={styles.menus}>
              {isCommissioned ? 'Viewing the standard menus.' : 'Viewing the dealer setup menus.'}
            </Text>
            <TextButton
              text={isCommissioned ? CommissioningSetup.Enter : CommissioningSetup.Exit}
              onPress={toggleCommissioned}
            />
          </View>
        </>
      )}
    </View>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    area: { flex: 1 },
    banner: {
      minHeight: 60,
      flexDirection: 'row',
      alignItems: 'center',
      gap: Spacing.m,
      paddingHorizontal: 15,
      paddingVertical: Spacing.s,
      backgroundColor: colors.background.warning,
    },
    editable: { backgroundColor: colors.background.success },
    // Both grounds are too bright for white letters in the sun.
    access: { flex: 1, color: colors.text.dark, fontSize: 15 },
    button: {
      minHeight: TOUCH_SIZE,
      justifyContent: 'center',
      paddingHorizontal: Spacing.m,
      borderRadius: 8,
      backgroundColor: colors.background.primary,
    },
    buttonText: { color: colors.text.pressable, fontSize: 15, fontWeight: '500' },
    obstacle: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.background.dark,
    },
    setup: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: Spacing.m,
      paddingHorizontal: 15,
      paddingVertical: Spacing.xs,
      borderTopWidth: 1,
      borderTopColor: colors.stroke.divider,
      backgroundColor: colors.background.primary,
    },
    menus: { flex: 1, fontSize: 15 },
  });
