import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { FeedbackHost } from '@/platform/feedback';
import { AppStore } from '@/store';
import { App } from './App';

export function RootApp() {
  return (
    <Provider store={AppStore}>
      <SafeAreaProvider>
        <App />
        <FeedbackHost />
      </SafeAreaProvider>
    </Provider>
  );
}
