import { Image, StyleSheet } from 'react-native';
import { EmptyState, LoadingState } from '@/components/common/waiting/ContentState';
import { Images } from '@/constants/images';
import { StringConstants } from '@/constants/strings';

/** Stands where a system has no thermostats or no equipment, or where they are still being read. */
export function NoDevices({ isAwaited }: { isAwaited: boolean }) {
  if (isAwaited) return <LoadingState />;
  return (
    <EmptyState
      text={StringConstants.Errors.NoData}
      picture={<Image source={Images.restricted} resizeMode="contain" style={styles.picture} />}
    />
  );
}

const styles = StyleSheet.create({ picture: { width: 56, height: 56 } });
