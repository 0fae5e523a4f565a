import { Component, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { StringConstants } from '@/constants/strings';
import { restart } from '@/platform/restart';
import { ButtonCTA } from '../buttons/ButtonCTA';
import { Text } from '../Text';

interface ErrorBoundaryProps {
  children: ReactNode;
  /** What "Reload" does, in place of starting the app anew. It has to take the failed content away. */
  onReload?: () => void;
  /** It stands around whole screens rather than inside one. */
  isWholeScreen?: boolean;
}

/** Keeps a screen that fails to draw from taking the whole app with it. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { hasError: boolean }> {
  override state = { hasError: false };

  static getDerivedStateFromError() {
    return { hasError: true };
  }

  override componentDidCatch(error: Error) {
    console.log('A screen could not be drawn:', error.message);
  }

  override render() {
    const { children, onReload = restart, isWholeScreen } = this.props;
    if (!this.state.hasError) return children;
    return (
      <View style={[styles.notice, isWholeScreen && styles.wholeScreen]}>
        <Text>{StringConstants.ErrorBoundary.UnknownError}</Text>
        <ButtonCTA
          text={StringConstants.ErrorBoundary.Reload}
          onPress={onReload}
          customStyle={styles.button}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  notice: { marginTop: 20, alignItems: 'center', gap: 10 },
  wholeScreen: { flex: 1, justifyContent: 'center' },
  button: { width: 160, backgroundColor: '#FF0000' },
});
