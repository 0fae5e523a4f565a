import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { Reading } from '../reading/useReading';
import { ErrorState, LoadingState } from './ContentState';
import { FailureNotice } from './FailureNotice';

interface ReadingViewProps<Answer, Key> {
  reading: Reading<Answer, Key>;
  failureText: string;
  /** The height of what is awaited, so that what stands below need not move when it comes. */
  expectedHeight?: number;
  children: (answer: Answer, key: Key) => ReactNode;
}

/** What was read, or the wait for it or its failure. What is shown stays usable while it is read anew. */
export function ReadingView<Answer, Key>({
  reading,
  failureText,
  expectedHeight,
  children,
}: ReadingViewProps<Answer, Key>) {
  const { shown, failed, awaited, retry } = reading;
  if (shown) {
    return (
      <>
        {failed && <FailureNotice reason={failureText} onRefresh={retry} />}
        {children(shown.answer, shown.key)}
      </>
    );
  }
  if (!failed || awaited) {
    return (
      <View style={{ minHeight: expectedHeight, justifyContent: 'center' }}>
        <LoadingState />
      </View>
    );
  }
  return <ErrorState text={failureText} onAction={retry} />;
}
