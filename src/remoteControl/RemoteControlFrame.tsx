import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { TextButton } from '@/components/common/buttons/TextButton';
import { Touchable } from '@/components/common/buttons/Touchable';
import { column, Spacing, TOUCH_SIZE } from '@/components/common/layout';
import { Status, StatusComponent } from '@/components/common/StatusComponent';
import { Text } from '@/components/common/Text';
import { StringConstants } from '@/constants/strings';
import type { PartialDatamap } from '@/datamap';
import { useThemeAwareObject, type Theme } from '@/theme';
import { accessText, mayEdit, ThermostatAccessLevel } from './access';
import type { SaveChanges } from './changesInTurn';

/** What the host of a thermostat's own screen hands to it. */
export interface RemoteControlProps {
  thermostatId: string;
  dataMap?: PartialDatamap;
  accessLevel: string;
  /** The end of temporary access. */
  accessExpiration?: Date;
  /** Whether the screen shows the standard menus, not those of the dealer's set-up. */
  isCommissioned: boolean;
  toggleCommissioned: () => void;
  /** Asks for access, or for the homeowner. */
  accessButtonHandler: () => void;
  /** Saves what is changed on the thermostat's screen. Fails, having said so, when the thermostat has not taken it. */
  updateDatamap: SaveChanges;
  /** Says that what is shown is old. Until that is mended the access is not known, and nothing can be changed. */
  failure?: ReactNode;
}

const { CommissioningSetup, ContactHomeOwner, RequestEditAccess } = StringConstants.ThermostatRemoteControl;
const unreachable: Record<string, string> = {
  [ThermostatAccessLevel.Offline]: Status.OfflineThermostat,
  [ThermostatAccessLevel.Noaccess]: Status.NoAccessThermostat,
};

/** Says above a thermostat's own screen what the dealer may do with it, and switches its menus below. */
export function RemoteControlFrame({ children, ...props }: RemoteControlProps & { children: ReactNode }) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <View style={styles.area}>
      {props.failure ?? <AccessBanner {...props} />}
      <MenuFrame {...props}>{children}</MenuFrame>
    </View>
  );
}

type AccessBannerProps = Pick<RemoteControlProps, 'accessLevel' | 'accessExpiration' | 'accessButtonHandler'>;

function AccessBanner({ accessLevel, accessExpiration, accessButtonHandler }: AccessBannerProps) {
  const styles = useThemeAwareObject(createStyles);
  const isEditable = mayEdit(accessLevel);
  return (
    <View style={[styles.warning, isEditable && styles.editable]}>
      <View style={styles.banner}>
        <Text style={styles.access}>{accessText(accessLevel, accessExpiration)}</Text>
        {!isEditable && (
          <Touchable onPress={accessButtonHandler} style={styles.button}>
            <Text numberOfLines={1} style={styles.buttonText}>
              {accessLevel === ThermostatAccessLevel.View ? RequestEditAccess : ContactHomeOwner}
            </Text>
          </Touchable>
        )}
      </View>
    </View>
  );
}

interface MenuFrameProps extends Pick<
  RemoteControlProps,
  'accessLevel' | 'isCommissioned' | 'toggleCommissioned'
> {
  children: ReactNode;
}

/** A thermostat's own screen above the switch of its menus; a drawing where it cannot be shown. */
export function MenuFrame({ accessLevel, isCommissioned, toggleCommissioned, children }: MenuFrameProps) {
  const styles = useThemeAwareObject(createStyles);
  const obstacle = unreachable[accessLevel];
  if (obstacle) {
    return (
      <View style={styles.obstacle}>
        <StatusComponent status={obstacle} size="large" />
      </View>
    );
  }
  return (
    <>
      <View style={styles.area}>{children}</View>
      <SafeAreaView edges={['bottom']} style={styles.ground}>
        <View style={styles.setup}>
          <Text allowFontScaling={false} style={styles.menus}>
            {isCommissioned ? 'Viewing the standard menus.' : 'Viewing the dealer setup menus.'}
          </Text>
          <TextButton
            text={isCommissioned ? CommissioningSetup.Enter : CommissioningSetup.Exit}
            onPress={toggleCommissioned}
          />
        </View>
      </SafeAreaView>
    </>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    area: { flex: 1 },
    warning: { backgroundColor: colors.background.warning },
    editable: { backgroundColor: colors.background.success },
    banner: {
      ...column,
      minHeight: 60,
      flexDirection: 'row',
      alignItems: 'center',
      gap: Spacing.m,
      paddingHorizontal: 15,
      paddingVertical: Spacing.s,
    },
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
      ...column,
      flexDirection: 'row',
      alignItems: 'center',
      gap: Spacing.m,
      paddingHorizontal: 15,
      paddingVertical: Spacing.xs,
    },
    ground: {
      borderTopWidth: 1,
      borderTopColor: colors.stroke.divider,
      backgroundColor: colors.background.primary,
    },
    menus: { flex: 1, fontSize: 15 },
  });
