import { useEffect, useState } from 'react';
import { getApplicationUpdateVisible } from '@/api/documents';
import { GraphqlExecutor } from '@/api/executor';
import { useReadingOf } from '@/components/common/reading/useReading';
import { WHATSNEW_DISPLAY_TIMEOUT } from '@/constants/timeouts';
import { device } from '@/platform/device';
import { isSheetInFront } from '@/platform/openSheets';
import { useAppSelector } from '@/store';
import { Slider } from './Slider';

async function readIsDue(user_id: string): Promise<boolean> {
  const variables = { user_id, device_type: device.platform() };
  const { data } = await GraphqlExecutor.execute(getApplicationUpdateVisible, variables);
  return data?.getApplicationUpdateVisible?.display_whatsnew === true;
}

/** Opens the slides by themselves when the cloud says that they are due; once closed, not again on this screen. */
export function DueSlides() {
  const userId = useAppSelector(({ user }) => user.userPreference?.user_id);
  const [visible, setVisible] = useState(false);
  const isDue = useReadingOf(userId ?? undefined, readIsDue).shown?.answer;

  useEffect(() => {
    if (!isDue) return;
    const timer = setInterval(() => {
      if (isSheetInFront()) return;
      clearInterval(timer);
      setVisible(true);
    }, WHATSNEW_DISPLAY_TIMEOUT);
    return () => clearInterval(timer);
  }, [isDue]);

  return (
    <Slider
      isModalVisible={visible}
      updateWhatsNewStatus={visible}
      onPressCrossIcon={() => setVisible(false)}
    />
  );
}
