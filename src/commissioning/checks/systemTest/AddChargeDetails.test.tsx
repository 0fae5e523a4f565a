import { fireEvent, render, screen } from '@testing-library/react-native';
import { hand } from '@/flow';
import { setCurrentTask } from '@/flow/job';
import { testFlow } from '@/flow/testing';
import type { SystemTestOption } from '@/profiles/offline/tables';
import type { JobTask } from '@/store/jobRecords';
import { AddChargeDetails } from './AddChargeDetails';

jest.mock('@/components/common/navigation/useBackAction');

const trimChart = [
  { liquid_pipe: '3/8', vapor_pipe: '7/8', efficiency_type: 'normal' },
] as SystemTestOption[];

test('a thermostat without any test before starts with the first row of the chart', () => {
  const { wrapper } = testFlow(setCurrentTask({ id: 'task' }), hand({ trimChart }));
  render(<AddChargeDetails navigation={{} as never} route={{} as never} />, { wrapper });
  expect(screen.getByLabelText('total line set length:')).toHaveDisplayValue('');
  expect(screen.getByText('3/8 inches')).toBeOnTheScreen();
  expect(screen.getByText('7/8 inches')).toBeOnTheScreen();
});

test('a line set that was passed over before is entered anew, and the stored task stays as it was', () => {
  const task: Partial<JobTask> = {
    id: 'task',
    system_tests: [
      { id: 'test', total_line_set: 0, liquid_line_diameter: 0, suction_diameter: 0, weight: 0 },
    ],
  };
  const { flow, wrapper } = testFlow(setCurrentTask(task), hand({ trimChart }));
  const navigation = { popTo: jest.fn() };
  render(<AddChargeDetails navigation={navigation as never} route={{} as never} />, { wrapper });
  const length = screen.getByLabelText('total line set length:');
  const calculate = () => fireEvent.press(screen.getByText('Calculate'));
  calculate();
  fireEvent.changeText(length, '4.5');
  expect(length).toHaveDisplayValue('');
  expect(navigation.popTo).not.toHaveBeenCalled();

  fireEvent.changeText(length, '45');
  calculate();
  expect(flow.getState().job.currentTask.system_tests).toEqual([
    {
      id: 'test',
      total_line_set: '45',
      liquid_line_diameter: '3/8',
      suction_diameter: '7/8',
      required_trim_charge: 0,
      weight: 0,
    },
  ]);
  expect(task.system_tests?.[0]?.total_line_set).toBe(0);
  expect(navigation.popTo).toHaveBeenCalledWith('AddRefrigerantWeight', { flow: flow.id });
});
