import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AuthService } from '@/api/auth';
import { Slider } from '@/components/whatsNew/Slider';
import { EmptyState } from '@/components/common/ContentState';
import { ListRow } from '@/components/common/ListRow';
import { PageHeader } from '@/components/common/PageHeader';
import { Text } from '@/components/common/Text';
import { AllowedPlatforms } from '@/constants/enumerations';
import { StringConstants } from '@/constants/strings';
import { device } from '@/platform/device';
import { useAppSelector } from '@/store';
import { userValidity } from '@/store/access';

const { Settings, Screen } = StringConstants;

/** The customisation of lists, the profile and the help follow; signing out and the news of the app are here. */
export function SettingsScreen() {
  const user = useAppSelector((state) => state.user);
  const [showsWhatsNew, setShowsWhatsNew] = useState(false);
  const hasWhatsNew =
    userValidity(user) === 'valid' &&
    user.userPreference?.allowed_platforms?.includes(AllowedPlatforms.Mobile);

  return (
    <View style={{ flex: 1 }}>
      <PageHeader title={Settings.Title} />
      <ScrollView>
        {hasWhatsNew && <ListRow title={Screen.WhatsNew} opens onPress={() => setShowsWhatsNew(true)} />}
        <ListRow title={Screen.SignOut} onPress={() => AuthService.logoutWithAuth0()} />
        <EmptyState text="Further settings are not available yet." />
        <Text style={styles.version}>{`${Settings.Version} ${device.appVersion()}`}</Text>
      </ScrollView>
      <Slider
        isModalVisible={showsWhatsNew}
        updateWhatsNewStatus={false}
        onPressCrossIcon={() => setShowsWhatsNew(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ version: { padding: 16, fontSize: 15, textAlign: 'center' } });
