/*
 * Gives the steps of the network set-up a common frame and the small parts they share. StepPage
 * wraps SetupPage with a navigation bar and an optional title, and passes the remaining page props
 * through. The content has no side padding of its own, so text and links bring theirs while rows
 * can reach the edges.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { TextButton } from '@/components/common/buttons/TextButton';
import { NavBar } from '@/components/common/headers/NavBar';
import { Text } from '@/components/common/Text';
import { StringConstants } from '@/constants/strings';
import type { SetupNavigation } from '@/routes/thermostatSetup';
import { CommonStyles, useThemeAwareObject, type Theme } from '@/theme';
import { SetupPage } from '../SetupPage';
import { ToolsTitleView } from './ToolsTitleView';

const { NavigationBarTitle, Screen } = StringConstants;

/**
 * Taken from SetupPage's own props, so the types follow when that component changes.
 */
interface StepPageProps extends Pick<ComponentProps<typeof SetupPage>, 'waitingFor' | 'alert' | 'onLeave'> {
  navigation: SetupNavigation;
  /** Heads the step below the screen's own header. */
  title?: string;
  /** What "next" in the header does. */
  onNext?: () => void;
  children: ReactNode;
}

/** A step of the way by which a thermostat is given the home network. */
export function StepPage({ navigation, title, onNext, children, ...page }: StepPageProps) {
  // onLeave gets to two places: through the spread to SetupPage, and as the back option of the
  // bar. Both thus leave the step in the same way.
  return (
    <SetupPage
      {...page}
      navigation={navigation}
      header={
        <NavBar
          Title={Screen.Commissioning}
          BackTitle={NavigationBarTitle.Back}
          navigation={navigation}
          backOption={page.onLeave}
          nextMode
          nextOption={onNext}
        />
      }
      contentStyle={styles.content}
    >
      {title !== undefined && <ToolsTitleView title={title} />}
      {children}
    </SetupPage>
  );
}

/**
 * Takes a single string only; nested elements or several children don't pass the type check.
 */
export const StepText = ({ children }: { children: string }) => (
  <Text style={CommonStyles.containerPaddingHorizontal}>{children}</Text>
);

/** A bar that does something, in the colour of links. */
export function LinkRow({ text, onPress }: { text: string; onPress: () => void }) {
  // Hides the module's "styles" inside this function, as the link's colours depend on the theme.
  const styles = useThemeAwareObject(createStyles);
  return <TextButton text={text} onPress={onPress} style={styles.link} />;
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    link: {
      minHeight: 56,
      paddingHorizontal: 15,
      borderBottomWidth: 1,
      borderBottomColor: colors.stroke.divider,
      backgroundColor: colors.background.primary,
    },
  });

/**
 * Zero padding lets rows and dividers span the full width; a child that needs a margin sets it
 * itself.
 */
const styles = StyleSheet.create({ content: { paddingHorizontal: 0, paddingTop: 0 } });
