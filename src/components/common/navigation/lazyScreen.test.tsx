/*
 * Checks both ways in which a lazy screen gets its code: by being drawn, with a retry after a
 * failure, and by the quiet fetching before it is drawn.
 */
import { act, fireEvent, render, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { startFetchingQuietly } from '@/utils/fetchQuietly';
import { lazyScreen } from './lazyScreen';

const Detail = ({ id }: { id: string }) => <Text>{`Customer ${id}`}</Text>;
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 300)));

test('code that cannot be fetched is awaited, then asked for again', async () => {
  // Quiet fetching has not been started here, so drawing the screen makes the first call, which
  // fails; the press makes the second.
  const load = jest.fn().mockRejectedValueOnce(new Error('No network')).mockResolvedValue({ Detail });
  const Screen = lazyScreen<{ Detail: typeof Detail }, 'Detail'>(load, 'Detail');
  const { getByText, findByText, queryByText } = render(<Screen id="7" />);
  expect(queryByText('Try Again')).toBeNull();
  fireEvent.press(await findByText('Try Again'));
  await settle();
  getByText('Customer 7');
});

test('code is fetched quietly once the first screen stands; its screen then opens at once', async () => {
  const lost = jest.fn<Promise<{ Detail: typeof Detail }>, []>().mockRejectedValue(new Error('No network'));
  const load = jest.fn(async () => ({ Detail }));
  // Registered first and bound to fail, so the test also shows that one lost fetch does not stop
  // the next.
  lazyScreen(lost, 'Detail');
  const Screen = lazyScreen(load, 'Detail');
  await settle();
  expect(load).not.toHaveBeenCalled();
  startFetchingQuietly();
  await waitFor(() => expect(load).toHaveBeenCalled(), { timeout: 10_000 });
  // The text is looked up without waiting: the code must be there at the first drawing.
  render(<Screen id="7" />).getByText('Customer 7');
});
