/*
 * Frames a page of display settings: the bar stays in place while the description and the caller's
 * children scroll beneath it. It holds no state.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { NewNavBar } from '@/components/common/headers/NewNavBar';
import { column, Spacing } from '@/components/common/layout';
import { Text } from '@/components/common/Text';
import { useThemeAwareObject, type Theme } from '@/theme';

interface DisplayPageProps {
  title: string;
  description: string;
  /**
   * Asks for goBack alone, so screens with differently typed routes can all pass their own
   * navigation.
   */
  navigation: { goBack: () => void };
  children: ReactNode;
}

/** The page on which the user chooses how another screen shows its records. */
export function DisplayPage({ title, description, navigation, children }: DisplayPageProps) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <View style={styles.screen}>
      <NewNavBar Title={title} navigation={navigation} />
      <ScrollView contentContainerStyle={styles.content}>
        <Text style={styles.description}>{description}</Text>
        {children}
      </ScrollView>
    </View>
  );
}

/**
 * The side padding belongs to the description and not to content, so children reach the edges
 * unless they bring their own. column is spread first, which lets the padding here win.
 */
const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background.wrapper },
    content: { paddingVertical: Spacing.l },
    description: { ...column, paddingHorizontal: 15 },
  });
