/*
 * Lays out a stop as a scrolling page of title, instructions and picture, with an optional waiting
 * line, and puts the caller's children below it. It holds no state; whether a wait is shown
 * depends on the caller passing one.
 */
import type { ReactNode } from 'react';
import { Image, ScrollView, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { column, Spacing } from '@/components/common/layout';
import { Text } from '@/components/common/Text';
import { ListLoadingView } from '@/components/common/waiting/ListLoadingView';
import { useThemeAwareObject, type Theme } from '@/theme';
import { sinceWhen } from '../sinceWhen';

interface StopPageProps {
  title: string;
  /**
   * Spaces at the start of each line are cut, so "  Open\n   Menu" shows as "Open\nMenu"; line
   * breaks stay.
   */
  description: string;
  picture: ImageSourcePropType;
  /** What the user waits for, and since when. */
  awaited?: { text: string; since: number };
  /**
   * Drawn after the scroll view, not in it, so buttons given here stay in place while the text
   * scrolls.
   */
  children?: ReactNode;
}

/** Tells what to do at the thermostat, with a picture of it. */
export function StopPage({ title, description, picture, awaited, children }: StopPageProps) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        <Text accessibilityRole="header" style={styles.title}>
          {title.trim()}
        </Text>
        <Text style={styles.description}>{description.replace(/^ +/gm, '')}</Text>
        <Image source={picture} resizeMode="contain" style={styles.picture} />
        {awaited && (
          <View>
            <ListLoadingView text={awaited.text} loaderPosition="left" />
            <Text style={styles.since}>{sinceWhen(awaited.since)}</Text>
          </View>
        )}
      </ScrollView>
      {children}
    </>
  );
}

/**
 * The content is at least as tall as the scroll view, and the picture takes the height left over,
 * from 120 up to 360. With 200 spare it becomes 320 high; with 300 spare it stops at 360.
 */
const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    content: { ...column, flexGrow: 1, paddingHorizontal: 15, paddingVertical: Spacing.l },
    title: { fontSize: 22, fontWeight: 'bold' },
    description: { marginTop: Spacing.s },
    picture: { flexGrow: 1, width: '100%', height: 120, maxHeight: 360, marginVertical: Spacing.l },
    since: { marginTop: Spacing.s, color: colors.text.secondary, fontSize: 15 },
  });
