/*
 * Gives the help pages their common frame and text blocks. `HelpPage` wraps its children in a
 * `SetupPage` whose header shows a cross, and the other components are placed inside it. `Points`
 * splits off the first character of each text as its bullet: "- Scan it" becomes "-" and "Scan
 * it". The whole text is also the key of its row, so the texts of one list must differ.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/common/Text';
import { StringConstants } from '@/constants/strings';
import type { SetupNavigation } from '@/routes/thermostatSetup';
import { CommonStyles } from '@/theme';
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

/** The ways and steps under a heading, one a line. Each brings its bullet, beside which its further lines stand. */
export const Points = ({ points }: { points: readonly string[] }) => (
  <View style={styles.points}>
    {points.map((point) => (
      <View key={point} style={styles.point}>
        <Text style={CommonStyles.description}>{point.slice(0, 1)}</Text>
        <Text style={[CommonStyles.description, styles.pointText]}>{point.slice(1).trim()}</Text>
      </View>
    ))}
  </View>
);

/**
 * This `gap` takes the place of the one in `SetupPage`. Without `flex: 1` a long point would not
 * wrap within the row.
 */
const styles = StyleSheet.create({
  content: { gap: 8, paddingTop: 4 },
  points: { gap: 6, marginLeft: 15 },
  point: { flexDirection: 'row', gap: 8 },
  pointText: { flex: 1 },
});
