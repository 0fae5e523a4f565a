import { useEffect, useState } from 'react';
import { getApplicationUpdateVisible } from '@/api/documents';
import { WHATSNEW_DISPLAY_TIMEOUT } from '@/constants/timeouts';
import { device } from '@/platform/device';
import { useGraphqlQuery } from '@/platform/graphql';
import { useAppSelector } from '@/store';
import { Slider } from './Slider';

/** Opens the slides by themselves when the cloud says that they are due; once closed, not again on this screen. */
export function DueSlides() {
  const userId = useAppSelector(({ user }) => user.userPreference?.user_id);
  const [visible, setVisible] = useState(false);
  const { data } = useGraphqlQuery(
    getApplicationUpdateVisible,
    { user_id: userId ?? '', device_type: device.platform() },
    { skip: !userId },
  );
  const due = data?.getApplicationUpdateVisible?.display_whatsnew === true;

  useEffect(() => {
    if (!due) return;
    const timer = setTimeout(() => setVisible(true), WHATSNEW_DISPLAY_TIMEOUT);
    return () => clearTimeout(timer);
  }, [due]);

  return (
    <Slider
      isModalVisible={visible}
      updateWhatsNewStatus={visible}
      onPressCrossIcon={() => setVisible(false)}
    />
  );
}
