import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Banner } from '@/app/maintenance/Banner';
import { type ActiveNotice, MaintenanceType, checkActiveMaintenance } from '@/app/maintenance/notices';
import { Slider } from '@/app/whatsNew/Slider';
import { useWhatsNewDue } from '@/app/whatsNew/useWhatsNewDue';
import { NotAvailableYet } from '@/components/NotAvailableYet';
import { PageHeader } from '@/components/common/PageHeader';
import { StringConstants } from '@/constants/strings';

export function DashboardScreen() {
  const [banners, setBanners] = useState<ActiveNotice[]>([]);
  const whatsNew = useWhatsNewDue();

  useEffect(() => {
    checkActiveMaintenance(MaintenanceType.banner)
      .then(setBanners)
      .catch(() => console.log('Failed to fetch maintenance data:'));
  }, []);

  return (
    <View style={{ flex: 1 }}>
      <PageHeader title={StringConstants.NavigationTitle.Dashboard} />
      {banners.map(({ id, ...notice }) => (
        <Banner key={id} {...notice} />
      ))}
      <NotAvailableYet what="The dashboard" />
      <Slider
        isModalVisible={whatsNew.due}
        updateWhatsNewStatus={whatsNew.due}
        onPressCrossIcon={whatsNew.dismiss}
      />
    </View>
  );
}
