import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { NewNavBar } from '@/components/common/headers/NewNavBar';
import { Spacing } from '@/components/common/layout';
import { Card } from '@/components/common/lists/Card';
import { ListRow } from '@/components/common/lists/ListRow';
import { SectionHeader } from '@/components/common/lists/SectionHeader';
import { confirmDeletion } from '@/components/common/sheets/confirmDeletion';
import { AwaitedPage } from '@/components/common/waiting/ContentState';
import { FailureNotice } from '@/components/common/waiting/FailureNotice';
import { LoadingComponent } from '@/components/common/waiting/LoadingComponent';
import { StringConstants } from '@/constants/strings';
import { useAppSelector } from '@/store';
import { useThemeAwareObject, type Theme } from '@/theme';
import { UserType } from '@/utils/common';
import type { SettingsScreenProps } from '../routes';
import { SwitchRow } from '../SwitchRow';
import { DegreeUnits } from './DegreeUnits';
import { EditProfile } from './EditProfile';
import { PersonalInformation } from './PersonalInformation';
import { useAccount } from './useAccount';

const { Alert, Preference, Profile } = StringConstants;

export function ProfileComponent({ navigation }: SettingsScreenProps<'Profile'>) {
  const styles = useThemeAwareObject(createStyles);
  const isInstaller = useAppSelector(({ user }) => user.userPreference?.role_id === UserType.Installer);
  const account = useAccount();
  const { profile, preferences, failure, isBusy, reload, changePreferences } = account;
  const [isEditing, setEditing] = useState(false);

  const openDeleteAccountAlert = (id: string) =>
    confirmDeletion(
      Alert.Message.ConfirmDeleteAccount,
      () => account.deleteAccount(id),
      Alert.Title.DeleteAccount,
    );

  return (
    <View style={styles.screen}>
      <NewNavBar
        Title={Profile.Title}
        navigation={navigation}
        showRightOption
        editMode
        editOption={profile && (() => setEditing(true))}
      />
      <View style={styles.screen}>
        {profile && !account.isAwaited ? (
          <ScrollView contentContainerStyle={styles.content}>
            {failure && <FailureNotice reason={failure} onRefresh={reload} />}
            <PersonalInformation profile={profile} />
            {preferences && !isInstaller && (
              <>
                <SectionHeader title={Preference.PreferenceTitle} />
                <Card>
                  <SwitchRow
                    id="send_email_critical"
                    text={Profile.SendNotification}
                    isOn={preferences.send_email_critical === true}
                    onToggle={() =>
                      changePreferences({ send_email_critical: !preferences.send_email_critical })
                    }
                  />
                </Card>
              </>
            )}
            {preferences && (
              <>
                <SectionHeader title={Preference.DisplayTitle} />
                <Card>
                  <DegreeUnits
                    chosen={preferences.temperature}
                    onChoose={(temperature) => changePreferences({ temperature })}
                  />
                </Card>
              </>
            )}
            {preferences && (
              <Card style={styles.deletion}>
                <ListRow
                  title={Profile.DeleteAccount}
                  destructive
                  onPress={() => openDeleteAccountAlert(profile.id)}
                />
              </Card>
            )}
          </ScrollView>
        ) : (
          <AwaitedPage failure={account.isAwaited ? undefined : failure} onRefresh={reload} />
        )}
        <LoadingComponent spinner={isBusy && !isEditing} />
      </View>
      {isEditing && profile && (
        <EditProfile
          profile={profile}
          isBusy={isBusy}
          onSave={account.savePhoneNumber}
          onClose={() => setEditing(false)}
        />
      )}
    </View>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background.wrapper },
    content: { paddingBottom: Spacing.xl },
    deletion: { marginTop: Spacing.xl },
  });
