import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { ErrorBoundary } from '@/components/common/ErrorBoundary';
import { FeedbackHost } from '@/platform/feedback';
import { AppStore } from '@/store';
import { App } from './App';

export function RootApp() {
  return (
    <Provider store={AppStore}>
      <SafeAreaProvider>
        <ErrorBoundary isWholeScreen>
          <App />
        </ErrorBoundary>
        <FeedbackHost />
      </SafeAreaProvider>
    </Provider>
  );
}
