/*
 * Checks which row a Wheel reports when it is scrolled, touched or left at an awkward moment. The
 * wheel stands in a real navigator because it settles its choice in a focus effect, and the
 * helpers feed it scroll offsets counted in rows while fake timers move the clock.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Wheel } from './Wheel';

/**
 * Must equal the row height in Wheel, or turn(2) would no longer stand exactly on the third row.
 */
const ROW_HEIGHT = 45;
const items = ['10%', '20%', '30%', '40%'];
const choose = jest.fn();
const Stack = createNativeStackNavigator();

function Editor() {
  const [selected, setSelected] = useState(1);
  const select = (index: number) => {
    setSelected(index);
    choose(items[index]);
  };
  return <Wheel label="Humidity" items={items} selected={selected} onSelect={select} />;
}

const open = () =>
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Editor" component={Editor} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
/**
 * The wheel hides its rows from accessibility, so a plain query would not find them.
 */
const row = (text: string) => screen.getByText(text, { includeHiddenElements: true });
const turn = (rows: number) =>
  fireEvent.scroll(row('10%'), {
    nativeEvent: { contentOffset: { x: 0, y: rows * ROW_HEIGHT } },
  });
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
const touch = (text: string) => fireEvent.press(row(text));

beforeEach(() => {
  jest.useFakeTimers();
  choose.mockClear();
});
afterEach(() => jest.useRealTimers());

// Leaving chooses a pending row only if it has stood for over 50 ms. At 2.6 rows the wheel is
// between two rows, so nothing is chosen; at 3 rows, left after 100 ms, '40%' counts although the
// 150 ms rest timer is still running. A touch chooses at once and cancels a pending rest.
test.each<[string, () => void, string[]]>([
  ['untouched', () => {}, []],
  ['while it turns', () => [1.4, 2, 2.6].forEach((rows) => (turn(rows), wait(16))), []],
  ['just after it came to rest', () => [2.6, 3].forEach((rows) => (turn(rows), wait(100))), ['40%']],
  ['after it has rested', () => (turn(2.1), wait(300)), ['30%']],
  ['while it turns to a touched row', () => (touch('40%'), turn(2), wait(16)), ['40%']],
  ['after a row was touched on a wheel that stood', () => (turn(2), wait(100), touch('40%')), ['40%']],
])('a wheel that is left %s has chosen what was touched or stood in its band', (_when, use, chosen) => {
  open();
  use();
  screen.unmount();
  // A timer that outlived the wheel would fire now and add a choice.
  wait(1000);
  expect(choose.mock.calls.flat()).toEqual(chosen);
});

// The loop blocks for 250 ms, so the rest timer set at row 2 is overdue before the arrival at row
// 3 is told. The wheel's second short timer gives that event time to correct the row; otherwise
// '30%' would be chosen as well.
test('a touched row stays chosen when the phone is busy while the wheel turns to it', async () => {
  jest.useRealTimers();
  open();
  touch('40%');
  turn(2);
  const arrived = new Promise<void>((resolve) => setImmediate(() => resolve(turn(3))));
  const busyUntil = Date.now() + 250;
  while (Date.now() < busyUntil);
  await act(() => arrived);
  await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
  expect(choose.mock.calls.flat()).toEqual(['40%']);
});
