import { useEffect, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { Alert } from '@/components/common/alerts/Alert';
import { supportedEquipmentAlertData } from '@/components/common/alerts/catalogue';
import { NewNavBar } from '@/components/common/headers/NewNavBar';
import { column, Spacing } from '@/components/common/layout';
import { Routes } from '@/constants/routes';
import { StringConstants } from '@/constants/strings';
import type { ToolsScreenProps } from '@/routes/tools';
import { useAppDispatch } from '@/store';
import { setThermostatModel } from '@/store/thermostatModel';
import { ownDevices } from '../devices';
import { storeOrganization } from './storeOrganization';
import { ToolMenuCard } from './ToolMenuCard';
import { toolsOf } from './tools';

const { Cloudcommission, SetupWifi, SystemProfiles } = StringConstants.TesmorInstaller.NavigationCard;

/** What can be done with one thermostat model. */
export function ToolsMenu({ navigation, route }: ToolsScreenProps<'ToolsMenuScreen'>) {
  const [{ userValid, devices }] = useState(ownDevices);
  const {
    imageUrl,
    deviceType,
    name = '',
    protocol = '',
  } = devices.find((device) => device.name === route.params.device) ?? {};
  const dispatch = useAppDispatch();
  const [isAlertShown, setAlertShown] = useState(false);

  useEffect(() => {
    dispatch(setThermostatModel(name));
    void storeOrganization(userValid);
  }, [dispatch, name, userValid]);

  const open = (title: string) => {
    if (title === Cloudcommission.Title) return setAlertShown(true);
    if (title === SystemProfiles.Title) {
      return navigation.navigate(Routes.SystemProfiles, { protocol });
    }
    if (title === SetupWifi.Title) {
      return navigation.navigate(Routes.ModalStackNavigator, { inModal: true, protocol });
    }
    navigation.navigate(Routes.ThermostatSetup.ConnectToThermostatHotspot, {
      inModal: false,
      protocol,
    });
  };

  return (
    <View style={styles.screen}>
      <NewNavBar Title={`${name} ${deviceType}`} navigation={navigation} />
      <ScrollView contentContainerStyle={styles.content}>
        <Image source={imageUrl} resizeMode="contain" style={styles.picture} />
        {toolsOf(name, userValid).map(({ title, description, picture }) => (
          <ToolMenuCard
            key={title}
            headerText={title}
            descriptionText={description}
            imageUrl={picture}
            onPressMainTouchable={() => open(title)}
          />
        ))}
      </ScrollView>
      <Alert
        {...supportedEquipmentAlertData}
        smallAlert
        visible={isAlertShown}
        onPressPositive={() => {
          setAlertShown(false);
          navigation.navigate(Routes.CloudCommissioningJobs.CloudCommissioningJobsNavigator);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { ...column, gap: Spacing.m, padding: 15, paddingBottom: Spacing.xl },
  picture: { width: '55%', height: 150, alignSelf: 'center', marginVertical: Spacing.m },
});
