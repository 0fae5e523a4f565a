import { View } from 'react-native';
import { ActiveBanners } from '@/components/maintenance/ActiveBanners';
import { OtherBrandCard } from './dashboard/OtherBrandCard';
import { DueSlides } from '@/components/whatsNew/DueSlides';
import { NotAvailableYet } from '@/components/NotAvailableYet';
import { PageHeader } from '@/components/common/PageHeader';
import { StringConstants } from '@/constants/strings';
import { useAppSelector } from '@/store';
import { isInvalidBrandLogin } from '@/store/access';

export function DashboardScreen() {
  const userBrand = useAppSelector(({ user }) => user.userPreference?.brand);
  return (
    <View style={{ flex: 1 }}>
      <PageHeader title={StringConstants.NavigationTitle.Dashboard} />
      <ActiveBanners />
      {userBrand && isInvalidBrandLogin() ? (
        <OtherBrandCard userBrand={userBrand} />
      ) : (
        <NotAvailableYet what="The dashboard" />
      )}
      <DueSlides />
    </View>
  );
}
