import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { GraphqlExecutor } from '@/api/executor';
import { setLoggedInUser } from '@/api/services/actions';
import { MeasuredArea } from '@/components/common/MeasuredArea';
import { ModalShell } from '@/components/common/sheets/ModalShell';
import { AppStore } from '@/store';
import { DueSlides } from './DueSlides';

test('the slides wait until no sheet is in their way', async () => {
  jest.useFakeTimers();
  const execute = jest.spyOn(GraphqlExecutor, 'execute');
  execute.mockResolvedValue({ data: { getApplicationUpdateVisible: { display_whatsnew: true } } } as never);
  AppStore.dispatch(setLoggedInUser({ userPreference: { isvalid: true, user_id: 'user-owner' } }));
  const page = (isSheetOpen: boolean) => (
    <Provider store={AppStore}>
      <MeasuredArea>
        <ModalShell visible={isSheetOpen} header={null} />
        <DueSlides />
      </MeasuredArea>
    </Provider>
  );
  const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
  const slides = () => screen.queryAllByLabelText('Close');

  render(page(true));
  await wait(5000);
  expect(slides()).toHaveLength(0);
  screen.rerender(page(false));
  // The sheet slides away first.
  await wait(500);
  expect(slides()).toHaveLength(0);
  await wait(1000);
  expect(slides()).not.toHaveLength(0);
  jest.useRealTimers();
});
