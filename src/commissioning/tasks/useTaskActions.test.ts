import { act, renderHook } from '@testing-library/react-native';
import { setCurrentTask } from '@/flow/job';
import { testFlow } from '@/flow/testing';
import { fakeCloud } from '../checks/testing';
import { useTaskActions } from './useTaskActions';

jest.mock('../useInFront', () => ({ useInFront: () => true }));
jest.mock('@/profiles/apply/readDatamap', () => ({}));

test('a report is opened without taking the step that opens meanwhile to its thermostat', async () => {
  fakeCloud().answers.getReportSignedUrl = 'https://reports/1.pdf';
  const navigation = { isFocused: () => true, navigate: jest.fn() };
  const { flow, wrapper } = testFlow(setCurrentTask({ id: 'stepping' }));
  const options = { navigation: navigation as never, isOnline: true, load: jest.fn() };
  const { result } = renderHook(() => useTaskActions(options), { wrapper });
  const job_reports = [{ id: 'report', type: 'dealer_report' }];
  await act(() => result.current.openReport({ id: 'reported', job_reports }));
  expect(navigation.navigate).toHaveBeenCalledWith('CommissioningReportScreen', { flow: flow.id });
  expect(flow.getState()).toMatchObject({
    job: { currentTask: { id: 'stepping' } },
    handed: { reports: { dealer_report: { id: 'report', url: 'https://reports/1.pdf' } } },
  });
});
