import { useEffect, useState } from 'react';
import { Banner } from './Banner';
import { type ActiveNotice, MaintenanceType, checkActiveMaintenance } from './notices';

/** The banners that are active when the screen below them opens. They stay for that screen's life. */
export function ActiveBanners() {
  const [banners, setBanners] = useState<ActiveNotice[]>([]);
  useEffect(() => {
    checkActiveMaintenance(MaintenanceType.banner)
      .then(setBanners)
      .catch(() => console.log('Failed to fetch maintenance data:'));
  }, []);
  return banners.map(({ id, ...notice }) => <Banner key={id} {...notice} />);
}
