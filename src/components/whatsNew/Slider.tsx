import { useContext, useEffect, useState } from 'react';
import {
  FlatList,
  Modal,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
  View,
  useWindowDimensions,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { setApplicationUpdateVisible } from '@/api/documents';
import { GraphqlExecutor } from '@/api/executor';
import { IconButton } from '@/components/common/buttons/IconButton';
import { SvgIcon } from '@/components/common/SvgIcon';
import { getBrandName } from '@/constants/brand';
import { Images } from '@/constants/images';
import { device } from '@/platform/device';
import { useAppSelector } from '@/store';
import { type Theme, useThemeAwareObject } from '@/theme';
import { SlidePage } from './SlidePage';
import { getSliderData } from './slides';
import { UpdatePromptContext } from './UpdatePromptContext';

interface SliderProps {
  isModalVisible: boolean;
  onPressCrossIcon: () => void;
  /** Tells the cloud that the user has seen the slides. */
  updateWhatsNewStatus: boolean;
}

const PANEL_INSET = 10;
/** On a tablet the panel stays as large as its slides. */
const WIDEST = 480;
const HIGHEST = 800;

export function Slider({ isModalVisible, onPressCrossIcon, updateWhatsNewStatus }: SliderProps) {
  const styles = useThemeAwareObject(createStyles);
  const window = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const preference = useAppSelector(({ user }) => user.userPreference);
  const slides = getSliderData(preference?.role_id, getBrandName());
  const [page, setPage] = useState(0);
  const userId = preference?.user_id;
  const isCovered = useContext(UpdatePromptContext);
  const isOpen = isModalVisible && !isCovered;

  useEffect(() => {
    setPage(0);
    if (!isOpen || !updateWhatsNewStatus || !userId) return;
    GraphqlExecutor.execute(setApplicationUpdateVisible, {
      user_id: userId,
      device_type: device.platform(),
    }).catch(() => undefined);
  }, [isOpen, updateWhatsNewStatus, userId]);

  const followPage = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setPage(Math.max(0, Math.floor(nativeEvent.contentOffset.x / (slideWidth - 5))));

  const slideWidth = Math.min(window.width - 2 * PANEL_INSET, WIDEST);
  const isSmall = window.height <= 700;
  const least = Math.max(isSmall ? 20 : 30, insets.top);
  const room = window.height - least - Math.max(PANEL_INSET, insets.bottom);
  const height = Math.min(window.height * (isSmall ? 0.95 : 0.92), room, HIGHEST);
  const top = Math.max(least, (window.height - height) / 2);
  return (
    <Modal transparent visible={isOpen} animationType="fade" onRequestClose={() => undefined}>
      <View style={styles.backdrop} />
      <View style={[styles.panel, { top, height, width: slideWidth }]}>
        <View style={styles.cross}>
          <IconButton label="Close" onPress={onPressCrossIcon}>
            <SvgIcon Image={Images.SVGs.Close} width={22} height={22} fill={styles.dot.color} />
          </IconButton>
        </View>
        <FlatList
          horizontal
          pagingEnabled
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={followPage}
          data={slides}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => <SlidePage slide={item} width={slideWidth} />}
        />
        <View style={styles.dots}>
          {slides.map(({ id }, index) => (
            <View key={id} style={[styles.dotShape, index === page && styles.currentDot]} />
          ))}
        </View>
      </View>
    </Modal>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    backdrop: { ...StyleSheet.absoluteFill, backgroundColor: colors.backdrop.modalOverlay },
    panel: {
      alignSelf: 'center',
      borderRadius: 16,
      overflow: 'hidden',
      backgroundColor: colors.background.primary,
      boxShadow: `0 4px 16px ${colors.backdrop.reducedOpacity}`,
    },
    cross: { alignItems: 'flex-end', padding: 6 },
    dot: { color: colors.icon.primary },
    dots: { flexDirection: 'row', justifyContent: 'center', gap: 10, padding: 16 },
    dotShape: { width: 18, height: 18, borderRadius: 9, backgroundColor: colors.text.placeholder },
    currentDot: { backgroundColor: colors.icon.primary },
  });
