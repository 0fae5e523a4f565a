/*
 * Shows the settings menu as cards of rows, with sign-out and the app version at the end. The rows
 * are worked out from the user in the store, so they follow changes to it. A pressed row comes
 * back through open, which either shows the slider on this screen or navigates to another.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AuthService } from '@/api/auth';
import { PageHeader } from '@/components/common/headers/PageHeader';
import { Spacing } from '@/components/common/layout';
import { Card } from '@/components/common/lists/Card';
import { ListRow } from '@/components/common/lists/ListRow';
import { Text } from '@/components/common/Text';
import { LoadingComponent } from '@/components/common/waiting/LoadingComponent';
import { Slider } from '@/components/whatsNew/Slider';
import { StringConstants } from '@/constants/strings';
import { device } from '@/platform/device';
import { useAppSelector } from '@/store';
import { useThemeAwareObject, type Theme } from '@/theme';
import type { SettingsScreenProps } from './routes';
import { IconSpace, RowView } from './RowView';
import { settingsMenu, type SettingsMenuRow } from './settingsMenu';

const { Settings, Screen } = StringConstants;

export function SettingsScreen({ navigation }: SettingsScreenProps<'Settings'>) {
  const styles = useThemeAwareObject(createStyles);
  // customize may be empty, and its card is then left out. The card of general is drawn
  // regardless, because it also holds the sign-out row.
  const { customize, general } = settingsMenu(useAppSelector(({ user }) => user));
  const [showsWhatsNew, setShowsWhatsNew] = useState(false);
  const [isSigningOut, setSigningOut] = useState(false);

  // 'whatsNew' is the one value handled here. Any other is passed to navigate as a route name
  // without parameters, so a new menu row must name a route that needs none.
  const open = ({ opens }: SettingsMenuRow) =>
    opens === 'whatsNew' ? setShowsWhatsNew(true) : navigation.navigate(opens);
  const signOut = async () => {
    // Set before the await, so the spinner is up while the logout runs.
    setSigningOut(true);
    await AuthService.logoutWithAuth0();
    setSigningOut(false);
  };

  // LoadingComponent stands beside the ScrollView, not in it, so it does not scroll away with the
  // rows. The sign-out row has no icon and takes an IconSpace only if general has rows above it to
  // line up with.
  return (
    <View style={styles.screen}>
      <PageHeader title={Settings.Title} />
      <View style={styles.screen}>
        <ScrollView contentContainerStyle={styles.content}>
          {customize.length > 0 && (
            <Card>
              {customize.map((row) => (
                <RowView key={row.title} row={row} onPress={open} />
              ))}
            </Card>
          )}
          <Card>
            {general.map((row) => (
              <RowView key={row.title} row={row} onPress={open} />
            ))}
            <ListRow
              title={Screen.SignOut}
              leading={general.length > 0 && <IconSpace />}
              destructive
              onPress={signOut}
            />
          </Card>
          <Text style={styles.version}>{`${Settings.Version} ${device.appVersion()}`}</Text>
        </ScrollView>
        <LoadingComponent spinner={isSigningOut} />
      </View>
      <Slider
        isModalVisible={showsWhatsNew}
        updateWhatsNewStatus={false}
        onPressCrossIcon={() => setShowsWhatsNew(false)}
      />
    </View>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background.wrapper },
    content: { gap: Spacing.l, paddingVertical: Spacing.l },
    version: { color: colors.text.secondary, fontSize: 15, textAlign: 'center' },
  });
