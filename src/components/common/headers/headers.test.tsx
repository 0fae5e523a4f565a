import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { RightControlProps } from './HeaderRightControl';
import { NavBar } from './NavBar';
import { NewNavBar, type NewNavBarProps } from './NewNavBar';

const press = jest.fn();
beforeEach(() => press.mockClear());

const buttons = () => screen.queryAllByRole('button').map((button) => button.props.accessibilityLabel);

describe.each([
  ['NewNavBar', (modes: RightControlProps) => <NewNavBar backMode={false} showRightOption {...modes} />],
  ['NavBar', (modes: RightControlProps) => <NavBar backMode={false} {...modes} />],
])('the right-hand control of %s', (_name, header) => {
  test.each<[string, RightControlProps, string]>([
    ['edit before save', { editMode: true, editOption: press, saveMode: true, saveOption: press }, 'edit'],
    [
      'save before next',
      { saveMode: true, savedButtonEnabled: true, saveOption: press, nextMode: true },
      'save',
    ],
    ['next without a title', { nextMode: true, nextOption: press, nextModeTitle: '' }, 'next'],
    ['next with a title', { nextMode: true, nextOption: press, nextModeTitle: 'skip' }, 'skip'],
  ])('%s', (_case, modes, text) => {
    render(header(modes));
    expect(screen.getAllByRole('button')).toHaveLength(1);
    fireEvent.press(screen.getByText(text));
    expect(press).toHaveBeenCalledTimes(1);
  });

  test('a mode without its action shows nothing, whatever follows it', () => {
    render(header({ editMode: true, saveMode: true, saveOption: press }));
    expect(buttons()).toEqual([]);
  });

  test('save ignores presses until there is something to save', () => {
    render(header({ saveMode: true, saveOption: press }));
    fireEvent.press(screen.getByText('save'));
    expect(press).not.toHaveBeenCalled();
  });
});

test('the modes show only when the header is told to', () => {
  render(<NewNavBar editMode editOption={press} />);
  expect(screen.queryByText('edit')).toBeNull();
});

test.each<[string, NewNavBarProps]>([
  ['Back', {}],
  ['Close', { backIconType: 'cancel' }],
  ['Close', { backIconType: 'back', isModalScreen: true }],
])('the back control says "%s" for %j and goes back, but not at once again', async (label, props) => {
  const { rerender } = render(<NewNavBar {...props} navigation={{ goBack: press }} />);
  fireEvent.press(screen.getByLabelText(label));
  expect(press).toHaveBeenCalledTimes(1);

  const instead = jest.fn();
  rerender(<NewNavBar {...props} navigation={{ goBack: press }} backOption={instead} />);
  fireEvent.press(screen.getByLabelText(label));
  expect(instead).not.toHaveBeenCalled();
  await act(() => new Promise((resolve) => setTimeout(resolve, 500)));
  fireEvent.press(screen.getByLabelText(label));
  expect(instead).toHaveBeenCalledTimes(1);
  expect(press).toHaveBeenCalledTimes(1);
});
