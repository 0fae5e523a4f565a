import { StatusBar } from 'expo-status-bar';
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { column, HEADER_HEIGHT } from '../layout';
import { MeasuredArea } from '../MeasuredArea';

interface HeaderShellProps {
  color: string;
  /** The shade of the status bar's signs above it. */
  signs?: 'light' | 'dark';
  hidesStatusBar?: boolean;
  /** Of the whole ground, such as the line below it. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * The coloured ground of every header: it reaches beneath the status bar and keeps the content below it. The
 * insets are measured at the header itself, so a header on a sheet that starts lower gets no needless room.
 */
export function HeaderShell({
  color,
  signs = 'light',
  hidesStatusBar = false,
  style,
  children,
}: HeaderShellProps) {
  const { borderBottomWidth = 0 } = StyleSheet.flatten(style) ?? {};
  return (
    <MeasuredArea style={styles.fitted}>
      <StatusBar style={signs} hidden={hidesStatusBar} />
      <SafeAreaView edges={['top', 'left', 'right']} style={[{ backgroundColor: color }, style]}>
        <View style={[styles.content, { minHeight: HEADER_HEIGHT - Number(borderBottomWidth) }]}>
          {children}
        </View>
      </SafeAreaView>
    </MeasuredArea>
  );
}

const styles = StyleSheet.create({
  // The provider would otherwise fill its container, or give way to a long list below it.
  fitted: { flex: -1, flexShrink: 0 },
  content: { ...column, justifyContent: 'center' },
});
