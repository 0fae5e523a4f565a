/*
 * Checks SettingsReview against a mocked thermostat, with fake timers standing in for the waits
 * between reads and writes. Before each test a new review starts reading, and its callback stores
 * the latest datamap in "shown". The tests move the clock with pass() and then look at "shown" and
 * at the calls of "read" and "write". The exact seconds matter, as they sit just before or on the
 * moments when timers fire.
 */
import { initialState, type Datamap } from '@/datamap';
import {
  getItemsFromDataMap,
  isOffAccessPoint,
  joinedAccessPoint,
  setThermostatProperties,
} from '../../local/thermostat';
import { SettingsReview } from './SettingsReview';

jest.mock('../../local/thermostat', () => ({
  getItemsFromDataMap: jest.fn(),
  isOffAccessPoint: jest.fn(),
  joinedAccessPoint: jest.fn(),
  setThermostatProperties: jest.fn(),
}));
const read = jest.mocked(getItemsFromDataMap);
const write = jest.mocked(setThermostatProperties);
const own = 'THERMOSTAT_4F2A';
/**
 * json is a function, as in a response, so a null body reaches the code under test only when it is
 * parsed.
 */
const answer = (status: number, body: object | null) => ({ status, json: () => body as object });

let shown: Datamap | undefined;
let review: SettingsReview;
// The fake clock must be in place before startReading sets its interval. clearAllMocks forgets
// calls but not implementations, so the default answers are set anew for each test.
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  jest.mocked(isOffAccessPoint).mockResolvedValue(false);
  jest.mocked(joinedAccessPoint).mockResolvedValue(own);
  read.mockResolvedValue(answer(200, { statFirmware: '3.1.0.12', units: 1 }));
  write.mockResolvedValue({ status: 'success' });
  shown = undefined;
  review = new SettingsReview((datamap) => (shown = datamap));
  review.startReading();
});
afterEach(() => {
  review.stopReading();
  jest.useRealTimers();
});
/**
 * The async variant also lets pending promises run between timers, which the awaits inside the
 * review need.
 */
const pass = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);

test('shows what it reads with every key, and keeps that when a read fails', async () => {
  await review.read();
  expect(shown).toMatchObject({ statFirmware: '3.1.0.12', units: 1, mode: initialState.mode });
  // The first is ruled out by its status. The others arrive with 200 and must still leave units at
  // 1.
  for (const [status, body] of [
    [500, { units: 0 }],
    [200, null],
    [200, {}],
    [200, { dealerAccess: 0 }],
  ] as const) {
    read.mockResolvedValue(answer(status, body));
    await review.read();
    expect(shown?.units).toBe(1);
  }
});

// The first read fixes the access point to "own". The later read finds another one joined and
// stops before asking for items, and the write still names "own".
test('a phone that joins the next thermostat by itself neither shows it nor writes to it', async () => {
  await review.read();
  jest.mocked(joinedAccessPoint).mockResolvedValue('THERMOSTAT_77B0');
  read.mockResolvedValue(answer(200, { units: 0 }));
  await review.read();
  expect(shown?.units).toBe(1);
  void review.change('tempSPMin', 12);
  await pass(2);
  expect(write).toHaveBeenLastCalledWith({ tempSPMin: 12 }, own);
});

test('writes quick changes together, then reads slowly thrice and quickly again', async () => {
  const first = jest.fn();
  // Both handlers are the same mock, so one check proves that the overtaken promise neither
  // resolves nor rejects.
  void review.change('units', 0).then(first, first);
  await pass(1);
  const second = review.change('tempSPMin', 12);
  // The second change restarts the wait of 2 s: 1.9 s after it nothing is written, and 0.1 s later
  // both go in one call. The access point is undefined because no read has finished yet.
  await pass(1.9);
  expect(write).not.toHaveBeenCalled();
  await pass(0.1);
  expect(write.mock.calls).toEqual([[{ units: 0, tempSPMin: 12 }, undefined]]);
  await expect(second).resolves.toBe('success');
  expect(first).not.toHaveBeenCalled();
  expect(shown).toMatchObject({ units: 0, tempSPMin: 12 });

  // Functions rather than running promises, so the loop below can move the clock one step at a
  // time. Reads fall 10, 20 and 30 s after the write, then at 35 and 40 s.
  const reads = [9.9, 0.1, 10, 10, 5, 5].map((seconds) => async () => {
    await pass(seconds);
    return read.mock.calls.length;
  });
  const counts = [];
  for (const next of reads) counts.push(await next());
  expect(counts).toEqual([0, 1, 2, 3, 4, 5]);
});

test('a slow thermostat is asked again only once it has answered', async () => {
  let arrive = (_: ReturnType<typeof answer>) => {};
  // The executor runs at once, so arrive is the real resolver before any time passes. The ticks at
  // 5, 10 and 15 s share this one unanswered read; the tick at 20 s starts the second.
  read.mockReturnValueOnce(new Promise((resolve) => (arrive = resolve)));
  await pass(19);
  expect(read).toHaveBeenCalledTimes(1);
  arrive(answer(200, { units: 0 }));
  await pass(1);
  expect(read).toHaveBeenCalledTimes(2);
});

test('an answer from before a write does not undo it', async () => {
  let arrive = (_: ReturnType<typeof answer>) => {};
  read.mockReturnValue(new Promise((resolve) => (arrive = resolve)));
  // This read notes the write count before the change. The write raises the count, so the late
  // answer with units 1 is dropped.
  const reading = review.read();
  void review.change('units', 0);
  await pass(2);
  arrive(answer(200, { units: 1 }));
  await reading;
  expect(shown?.units).toBe(0);
});

test('a change stays until the thermostat shows it, or never does', async () => {
  void review.change('units', 0);
  // Written at 2 s, the change outlives the reads at 12 and 22 s that still say 1. The read at 32
  // s, 30 s after the write, wins.
  await pass(2 + 20);
  expect(shown?.units).toBe(0);
  await pass(11);
  expect(shown?.units).toBe(1);

  void review.change('tempSPMin', 12);
  await pass(2);
  read.mockResolvedValue(answer(200, { units: 0, tempSPMin: 12 }));
  await pass(10);
  // The read before has confirmed 12, so the value is no longer held and a differing 14 shows at
  // once.
  read.mockResolvedValue(answer(200, { units: 0, tempSPMin: 14 }));
  await pass(10);
  expect(shown?.tempSPMin).toBe(14);
});

test('a change made off the network is not taken, and the reading goes on', async () => {
  jest.mocked(isOffAccessPoint).mockResolvedValue(true);
  expect(await review.change('units', 0)).toBe(false);
  await pass(5);
  expect(shown?.units).toBe(1);
});

test('a change that is written after the last look does not start the reading again', async () => {
  void review.change('units', 0);
  // Stops the interval but not the waiting write, which still goes out after 2 s.
  review.stopReading();
  await pass(2 + 30);
  expect(write).toHaveBeenCalledTimes(1);
  expect(read).not.toHaveBeenCalled();
});

test('a refused change fails, and is tried thrice with the others when asked', async () => {
  write.mockResolvedValue({ status: 'failed' });
  // The expectation is attached before the clock moves, so the rejection is already handled when
  // it comes.
  const change = expect(review.change('units', 0)).rejects.toThrow();
  await pass(2);
  await change;
  expect(await review.writeNow()).toBe(false);
  // One write from the change and three from writeNow, which still had units to send because a
  // failed change is not dropped by itself.
  expect(write).toHaveBeenCalledTimes(4);

  write.mockResolvedValue({ status: 'success' });
  void review.change('tempSPMin', 12);
  await pass(2);
  // units is missing here: writeNow gave it up after its last try, so it can't spoil this write.
  expect(write).toHaveBeenLastCalledWith({ tempSPMin: 12 }, undefined);

  jest.mocked(isOffAccessPoint).mockResolvedValue(true);
  expect(await review.change('units', 1)).toBe(false);
  await pass(2);
  // Still five: four refused and one taken. The change made out of reach adds none.
  expect(write).toHaveBeenCalledTimes(5);
});
