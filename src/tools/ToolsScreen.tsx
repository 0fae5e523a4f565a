import { View } from 'react-native';
import { ActiveBanners } from '@/app/maintenance/ActiveBanners';
import { DueSlides } from '@/app/whatsNew/DueSlides';
import { NotAvailableYet } from '@/components/NotAvailableYet';
import { PageHeader } from '@/components/common/PageHeader';
import { Routes } from '@/constants/routes';
import { StringConstants } from '@/constants/strings';
import { useAppSelector } from '@/store';
import { isTabVisible } from '@/store/access';
import { UserType } from '@/utils/common';

export function ToolsScreen() {
  const isInstaller = useAppSelector(({ user }) => user.userPreference?.role_id === UserType.Installer);
  return (
    <View style={{ flex: 1 }}>
      <PageHeader title={StringConstants.NavigationTitle.Tools} />
      {isInstaller && <ActiveBanners />}
      <NotAvailableYet what="Setting up thermostats" />
      {/* The few installers who have a dashboard see the slides there. */}
      {isInstaller && !isTabVisible(Routes.Dashboard) && <DueSlides />}
    </View>
  );
}
