import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PageHeader } from '@/components/common/headers/PageHeader';
import { column, Spacing } from '@/components/common/layout';
import { Text } from '@/components/common/Text';
import { ActiveBanners } from '@/components/maintenance/ActiveBanners';
import { DueSlides } from '@/components/whatsNew/DueSlides';
import { Routes } from '@/constants/routes';
import { StringConstants } from '@/constants/strings';
import type { ToolsScreenProps } from '@/routes/tools';
import { useAppSelector } from '@/store';
import { isTabVisible } from '@/store/access';
import { UserType } from '@/utils/common';
import { ownDevices } from './devices';
import { ToolListCard } from './ToolListCard';

/** The thermostat models that the user may work on. */
export function ToolsScreen({ navigation }: ToolsScreenProps<'ToolsScreen'>) {
  const isInstaller = useAppSelector(({ user }) => user.userPreference?.role_id === UserType.Installer);
  const [{ devices }] = useState(ownDevices);
  return (
    <View style={styles.screen}>
      <PageHeader title={StringConstants.NavigationTitle.Tools} />
      <ScrollView contentContainerStyle={styles.content}>
        {isInstaller && <ActiveBanners />}
        <View style={styles.devices}>
          <Text accessibilityRole="header" style={styles.heading}>
            Select a device to configure:
          </Text>
          {devices.map((device) => (
            <ToolListCard
              key={device.id}
              imageUrl={device.imageUrl}
              titleHead={device.brand}
              titleMiddle={device.name}
              titleTail={device.deviceType}
              onPressMainTouchable={() => navigation.navigate(Routes.ToolsMenu, { device: device.name })}
            />
          ))}
        </View>
      </ScrollView>
      {/* The few installers who have a dashboard see the slides there. */}
      {isInstaller && !isTabVisible(Routes.Dashboard) && <DueSlides />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { paddingBottom: Spacing.xl },
  devices: { ...column, gap: Spacing.m, padding: 15 },
  heading: { fontWeight: 'bold' },
});
