import { Component, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { StringConstants } from '@/constants/strings';
import { restart } from '@/platform/restart';
import { ButtonCTA } from './ButtonCTA';
import { Text } from './Text';

/** Keeps a screen that fails to draw from taking the whole app with it. */
export class ErrorBoundary extends Component<{ children: ReactNode }, { hasError: boolean }> {
  override state = { hasError: false };

  static getDerivedStateFromError() {
    return { hasError: true };
  }

  override componentDidCatch(error: Error) {
    console.log('A screen could not be drawn:', error.message);
  }

  override render() {
    if (!this.state.hasError) return this.props.children;
    return (
      <View style={styles.notice}>
        <Text>{StringConstants.ErrorBoundary.UnknownError}</Text>
        <ButtonCTA
          text={StringConstants.ErrorBoundary.Reload}
          onPress={restart}
          customStyle={styles.button}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  notice: { marginTop: 20, alignItems: 'center', gap: 10 },
  button: { width: 160, backgroundColor: '#FF0000' },
});
