import { render } from '@testing-library/react-native';
import { setDatamap } from '@/datamap';
import { findFlow, InFlow, openFlow } from './index';
import { setCurrentTask } from './job';

test('each flow keeps to its own work, whatever is opened meanwhile', () => {
  const [first, second] = ['first', 'second'].map((id) =>
    findFlow(openFlow('job', setCurrentTask({ id })).flow)!,
  );
  second?.dispatch(setDatamap({ mode: 2 }));
  expect(first?.getState().job.currentTask.id).toBe('first');
  expect(first?.getState().systemProfile.datamap.mode).toBe(0);
  expect(second?.getState().systemProfile.datamap.mode).toBe(2);
});

test('flows that never get a screen are not kept', () => {
  const { flow } = openFlow('library');
  for (let tap = 0; tap < 10; tap += 1) openFlow('library');
  expect(findFlow(flow)).toBeUndefined();
});

test('a flow lasts as long as one of its screens, also one that takes the place of the last', () => {
  const { flow } = openFlow('library');
  const screen = (key: string) => (
    <InFlow key={key} id={flow}>
      {null}
    </InFlow>
  );
  const { rerender, unmount } = render(screen('tasks'));
  rerender(screen('completion'));
  expect(findFlow(flow)).toBeDefined();
  unmount();
  expect(findFlow(flow)).toBeUndefined();
});
