import { Provider } from 'react-redux';
import { MeasuredArea } from '@/components/common/MeasuredArea';
import { ErrorBoundary } from '@/components/common/waiting/ErrorBoundary';
import { FeedbackHost } from '@/platform/feedback';
import { AppStore } from '@/store';
import { App } from './App';

export function RootApp() {
  return (
    <Provider store={AppStore}>
      <MeasuredArea>
        <ErrorBoundary isWholeScreen>
          <App />
        </ErrorBoundary>
        <FeedbackHost />
      </MeasuredArea>
    </Provider>
  );
}
