import { useState, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import { SegmentDisplayFont } from '@/constants/fonts';
import { Images } from '@/constants/images';
import { hp, wp } from '@/constants/sizes';
import { CommonStyles, useThemeAwareObject, type Theme } from '@/theme';
import { Touchable } from '../buttons/Touchable';
import { kitLabels } from '../kitLabels';
import { column, TOUCH_SIZE } from '../layout';
import { SvgIcon } from '../SvgIcon';
import { Text } from '../Text';

export interface CarouselSlide {
  id: string;
  title: string;
  imageURL: ComponentType<SvgProps>;
  description: string;
  /** Shown as the thermostat's own display shows it. */
  subDescription?: string;
}

interface CarouselProps {
  data: readonly CarouselSlide[];
  paginationFontSize?: number;
}

const { ChevronLeft, ChevronRight } = Images.SVGs.TesmorInstaller.AddJobTasks.AccessingAdvancedFeatures;

/** One slide at a time, turned by its pager alone, round and round. */
export function Carousel({ data, paginationFontSize = 17 }: CarouselProps) {
  const styles = useThemeAwareObject(createStyles);
  const [index, setIndex] = useState(0);
  const slide = data[index];
  if (!slide) return null;

  const turn = (by: number) => setIndex((index + by + data.length) % data.length);
  return (
    <View style={styles.frame}>
      <Text style={[CommonStyles.title, styles.title]}>{slide.title}</Text>
      <View style={styles.picture}>
        <SvgIcon Image={slide.imageURL} fill="transparent" width="100%" height="100%" />
      </View>
      <Text style={[CommonStyles.description, styles.description]}>{slide.description}</Text>
      {slide.subDescription ? <Text style={styles.display}>{slide.subDescription}</Text> : null}
      <View style={styles.pager}>
        <Touchable accessibilityLabel={kitLabels.previous} onPress={() => turn(-1)} style={styles.arrow}>
          <SvgIcon Image={ChevronLeft} width={wp(25)} height={hp(25)} fill={styles.arrowColor.color} />
        </Touchable>
        <Text style={[styles.position, { fontSize: paginationFontSize }]}>
          {index + 1} of {data.length}
        </Text>
        <Touchable accessibilityLabel={kitLabels.next} onPress={() => turn(1)} style={styles.arrow}>
          <SvgIcon Image={ChevronRight} width={wp(25)} height={hp(25)} fill={styles.arrowColor.color} />
        </Touchable>
      </View>
    </View>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    frame: {
      ...column,
      height: hp(435),
      alignItems: 'center',
      paddingHorizontal: wp(26),
      paddingBottom: hp(8),
      borderRadius: wp(5),
      backgroundColor: colors.background.primary,
    },
    title: { alignSelf: 'flex-start', minHeight: hp(40) },
    picture: { flex: 1, alignSelf: 'stretch', marginBottom: hp(8) },
    description: { alignSelf: 'stretch' },
    display: {
      alignSelf: 'stretch',
      color: colors.text.primary,
      fontFamily: SegmentDisplayFont,
      fontSize: 16,
      lineHeight: 20,
    },
    pager: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
    arrow: { width: TOUCH_SIZE, height: TOUCH_SIZE, alignItems: 'center', justifyContent: 'center' },
    arrowColor: { color: colors.button.primary },
    position: { fontWeight: '300' },
  });
