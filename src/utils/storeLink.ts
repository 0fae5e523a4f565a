import type { getBrandName } from '@/constants/brand';
import { StringConstants } from '@/constants/strings';
import { device } from '@/platform/device';

/** The page of a brand's app in this phone's store. */
export function storeLink(brand: ReturnType<typeof getBrandName>): string {
  const { IOS, Android } = StringConstants.StoresLink[brand];
  return device.platform() === 'ios' ? IOS : Android;
}
