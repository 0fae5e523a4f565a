import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { AccessibilityInfo, Text } from 'react-native';
import { Alert, type AlertProps } from './Alert';
import { AlertHost } from './AlertHost';

const actions = { onPressPositive: jest.fn(), onPressNegative: jest.fn(), onPressAction: jest.fn() };
const alert = (props: Partial<AlertProps>) =>
  render(
    <Alert
      visible
      title="Delete Job"
      description="Are you sure?"
      positiveButtonText="Yes"
      onPressPositive={actions.onPressPositive}
      {...props}
    />,
  );
const buttons = () => screen.queryAllByRole('button');

beforeEach(() => jest.clearAllMocks());

test('draws nothing while it is not visible', () => {
  alert({ visible: false });
  expect(screen.toJSON()).toBeNull();
});

test.each<[string, Partial<AlertProps>, string[]]>([
  ['the positive button alone', {}, ['Yes']],
  ['no negative button without its action', { negativeButtonText: 'No' }, ['Yes']],
  ['no negative button without its text', { onPressNegative: actions.onPressNegative }, ['Yes']],
  [
    'the third button above',
    { ...actions, negativeButtonText: 'No', actionButtonText: 'Skip' },
    ['Skip', 'No', 'Yes'],
  ],
  [
    'the third button below',
    { ...actions, negativeButtonText: 'No', actionButtonText: 'Skip', actionButtonPosition: 'bottom' },
    ['No', 'Yes', 'Skip'],
  ],
])('shows %s', (_case, props, texts) => {
  alert(props);
  expect(buttons()).toHaveLength(texts.length);
  texts.forEach((text, index) => expect(buttons()[index]).toHaveTextContent(text));
});

test('each button runs its own action, and none hides the alert', () => {
  alert({ ...actions, negativeButtonText: 'No', actionButtonText: 'Skip' });
  fireEvent.press(screen.getByText('Yes'));
  expect(actions.onPressPositive).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByText('No'));
  expect(actions.onPressNegative).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByText('Skip'));
  expect(actions.onPressAction).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Delete Job')).toBeOnTheScreen();
});

test('the positive button waits while it is loading', () => {
  alert({ positiveButtonLoading: true });
  fireEvent.press(screen.getByText('Yes'));
  expect(actions.onPressPositive).not.toHaveBeenCalled();
  expect(buttons()[0]).toBeBusy();
});

test('a screen reader moves into an alert, and cannot reach the screen beneath until it is closed', () => {
  const Screen = () => {
    const [isAsking, setAsking] = useState(true);
    return (
      <AlertHost>
        <Text>Job list</Text>
        <Alert
          title="Delete Job"
          description=""
          positiveButtonText="Yes"
          visible={isAsking}
          onPressPositive={() => setAsking(false)}
        />
      </AlertHost>
    );
  };
  render(<Screen />);
  expect(screen.queryByText('Job list')).toBeNull();
  expect(AccessibilityInfo.sendAccessibilityEvent).toHaveBeenCalledWith(expect.anything(), 'focus');
  fireEvent.press(screen.getByText('Yes'));
  expect(screen.getByText('Job list')).toBeOnTheScreen();
  expect(screen.queryByText('Delete Job')).toBeNull();
});
