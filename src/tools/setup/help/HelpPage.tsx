import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '@/components/common/Text';
import { StringConstants } from '@/constants/strings';
import { CommonStyles } from '@/theme';
import type { SetupNavigation } from '../routes';
import { SetupPage } from '../SetupPage';

interface HelpPageProps {
  navigation: SetupNavigation;
  children: ReactNode;
}

export const HelpPage = ({ navigation, children }: HelpPageProps) => (
  <SetupPage
    title={StringConstants.TesmorInstaller.AddThermostatHelp}
    navigation={navigation}
    closes
    contentStyle={styles.content}
  >
    {children}
  </SetupPage>
);

export const Heading = ({ children }: { children: string }) => (
  <Text accessibilityRole="header" style={CommonStyles.title}>
    {children}
  </Text>
);

export const Paragraph = ({ children }: { children: string }) => (
  <Text style={CommonStyles.description}>{children}</Text>
);

/** The ways and steps under a heading, one a line. */
export const Points = ({ points }: { points: readonly string[] }) => (
  <Text style={[CommonStyles.description, styles.points]}>{points.join('\n')}</Text>
);

const styles = StyleSheet.create({
  content: { gap: 8, paddingTop: 4 },
  points: { marginLeft: 15, lineHeight: 26 },
});
