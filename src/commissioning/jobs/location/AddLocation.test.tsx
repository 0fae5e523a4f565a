/*
 * Drives the address form through its fields and buttons, with places, position, regions and the
 * cloud all replaced. Each test prepares those answers, opens the form for a new job or for job-1,
 * and then checks the inputs sent to the cloud, the lookups made and where the navigation went.
 * The answers are looked up at the time of each request, so a test can change them midway to play
 * a lost reply or a job altered elsewhere.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { CREATE_JOB, EDIT_JOB, GET_JOB_DETAILS, LIST_JOBS } from '@/api/documents';
import { LocationService } from '@/api/services';
import { findFlow } from '@/flow';
import { GraphqlFailure, graphqlClient } from '@/platform/graphql';
import { places } from '@/platform/places';
import { PositionFailure, readPosition } from '@/platform/position';
import { AppStore } from '@/store';
import { AddLocation } from './AddLocation';

jest.mock('@/components/common/navigation/useBackAction');

jest.mock('@/platform/places', () => ({
  places: { suggest: jest.fn(), details: jest.fn(), locate: jest.fn() },
}));
// The types module stays real, so PositionFailure is the genuine class and only the reading of the
// position is replaced.
jest.mock('@/platform/position', () => ({
  ...jest.requireActual<object>('@/platform/position/types'),
  readPosition: jest.fn(),
}));
jest.mock('@/api/services', () => ({ LocationService: { getCountries: jest.fn(), getStates: jest.fn() } }));
jest.mock('../../useOnline', () => ({ useOnline: () => true }));

const region = (id: string, name: string) => ({ id, name, short_code: id });
const usa = region('0a7b4241-15dc-4c67-9003-bba6c151381f', 'United States');
const canada = region('ca', 'Canada');
const texas = region('tx', 'Texas');

/**
 * Its coordinates and postal code differ from those of place below. A latitude of 29.79 in a sent
 * input means the old position was kept, and 30 means a new lookup.
 */
const job = {
  id: 'job-1',
  address_1: '1204 Heights Blvd',
  address_2: null,
  city: 'Houston',
  zip_code: '77008',
  county: 'Harris',
  latitude: 29.79,
  longitude: -95.39,
  created_at: '2026-03-05T12:00:00Z',
  status: { id: '1', name: 'pending', priority: 1 },
  country: usa,
  state: texas,
};

/**
 * The county comes with its suffix, as 'Harris County', while the tests expect 'Harris' to be
 * sent.
 */
const place = (country: string, state: string) => ({
  formatted_address: 'Somewhere',
  address_components: [
    { long_name: country, short_name: '', types: ['country'] },
    { long_name: state, short_name: '', types: ['administrative_area_level_1'] },
    { long_name: 'Harris County', short_name: '', types: ['administrative_area_level_2'] },
    { long_name: '77449', short_name: '', types: ['postal_code'] },
  ],
  geometry: { location: { lat: 30, lng: -96 } },
});

const query = jest.spyOn(graphqlClient, 'query');
const navigation = { goBack: jest.fn(), replace: jest.fn(), isFocused: jest.fn(() => true) };
/** What the cloud answers, by document. */
let answers: Map<unknown, () => object>;

beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(LocationService.getCountries).mockResolvedValue([usa, canada]);
  // States depend on the country asked for: Texas for the United States, Ontario for any other id.
  jest
    .mocked(LocationService.getStates)
    .mockImplementation(async (id) => (id === usa.id ? [texas] : [region('on', 'Ontario')]));
  jest.mocked(places.suggest).mockResolvedValue([]);
  jest.mocked(places.locate).mockResolvedValue([place('United States', 'Texas')]);
  // Keyed by the document object itself. The values are functions, so that an answer can throw, or
  // replace other answers while it is being given.
  answers = new Map<unknown, () => object>([
    [GET_JOB_DETAILS, () => ({ getJobDetailsByJobId: job })],
    [CREATE_JOB, () => ({ createJob: job })],
    [EDIT_JOB, () => ({ updateJob: job })],
    [LIST_JOBS, () => ({ listJobs: { items: [] } })],
  ]);
  // Being async, this turns a throwing answer into a rejected query. A document without an entry
  // gets undefined data.
  query.mockImplementation((async ({ document }: { document: unknown }) => ({
    data: answers.get(document)?.(),
  })) as never);
});

const open = async (editJobId?: string) => {
  const route = { key: 'AddLocation', name: 'AddLocation', params: editJobId ? { editJobId } : undefined };
  render(
    <Provider store={AppStore}>
      <AddLocation navigation={navigation as never} route={route as never} />
    </Provider>,
  );
  await act(async () => {});
};
const type = (field: string, text: string) =>
  act(async () => fireEvent.changeText(screen.getByLabelText(field), text));
const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));
/**
 * Leaves out the apartment, which may stay empty, and the country, which the form has already
 * filled in.
 */
const fillIn = async () => {
  await type('address', '1204 Heights Blvd');
  await type('city', 'Houston');
  await type('zip code', '77008');
  await act(async () => fireEvent.press(screen.getByLabelText('state')));
  await press('Texas');
};
/**
 * Gives the inputs sent with one document, in order, so an empty array proves that no such request
 * was made.
 */
const sent = (document: unknown) =>
  query.mock.calls.flatMap(([request]) =>
    request.document === document ? [(request.variables as { input: object }).input] : [],
  );

test('a new job is placed by its whole address and made once, however often the button is pressed', async () => {
  await open();
  await fillIn();
  const button = screen.getByText('Continue');
  // Both presses fall into one act, so the second comes before the form is drawn again. A button
  // that is merely disabled on the next render would let it through.
  await act(async () => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  // The empty apartment leaves the gap between the two commas after the street.
  expect(places.locate).toHaveBeenCalledWith('1204 Heights Blvd, , Houston, Texas, 77008, United States,');
  expect(sent(CREATE_JOB)).toEqual([
    expect.objectContaining({
      state_id: 'tx',
      country_id: usa.id,
      county: 'Harris',
      latitude: 30,
      longitude: -96,
    }),
  ]);
  // The form is replaced and not left beneath the tasks, and the new flow starts with the job that
  // the cloud answered.
  const [opened, { flow }] = navigation.replace.mock.lastCall;
  expect(opened).toBe('JobTasks');
  expect(findFlow(flow)?.getState().job.currentJob).toBe(job);
});

test('an address that is found nowhere makes no job', async () => {
  jest.mocked(places.locate).mockResolvedValue([]);
  await open();
  await fillIn();
  await press('Continue');
  expect(screen.getByText('No Address found for this location')).toBeOnTheScreen();
  expect(sent(CREATE_JOB)).toEqual([]);
});

test('a job whose creation was answered by nobody is changed, not made a second time', async () => {
  // The creation fails, and from that moment the listing fails as well, so the form cannot find
  // out whether the job was made. Until then the list held only the earlier job.
  const fail = () => {
    throw new GraphqlFailure([{ message: 'Network request failed' }]);
  };
  const earlier = { ...job, id: 'earlier' };
  answers.set(LIST_JOBS, () => ({ listJobs: { items: [earlier] } }));
  answers.set(CREATE_JOB, () => {
    answers.set(LIST_JOBS, fail);
    return fail();
  });
  await open();
  await fillIn();
  await press('Continue');
  await press('OK');
  expect(navigation.replace).not.toHaveBeenCalled();

  // The list can be read again and now holds job-1, which was not there before the creation. The
  // second press must therefore edit that job, with the street typed since.
  answers.set(LIST_JOBS, () => ({ listJobs: { items: [earlier, job] } }));
  await type('address', '1206 Heights Blvd');
  await press('Continue');
  expect(sent(CREATE_JOB)).toHaveLength(1);
  expect(sent(EDIT_JOB)).toEqual([expect.objectContaining({ id: 'job-1', address_1: '1206 Heights Blvd' })]);
  expect(navigation.replace).toHaveBeenCalledTimes(1);
});

// Each row has the change typed, a part of the input expected and the number of lookups. A blank
// after the postal code still costs one lookup, although the code is sent trimmed as '77008'; an
// untouched address costs none.
test.each<[string, [string, string] | undefined, object, number]>([
  ['untouched, keeps its place', undefined, { latitude: 29.79, county: 'Harris' }, 0],
  [
    'with a blank after its postal code, is saved without it',
    ['zip code', '77008 '],
    { zip_code: '77008' },
    1,
  ],
  ['with another postal code, is placed anew', ['zip code', '77449'], { latitude: 30, zip_code: '77449' }, 1],
  ['with another street, is placed anew', ['address', '1 Main St'], { latitude: 30 }, 1],
])('an edited job, %s', async (_case, change, input, lookups) => {
  await open('job-1');
  if (change) await type(...change);
  await press('Save');
  expect(places.locate).toHaveBeenCalledTimes(lookups);
  expect(sent(EDIT_JOB)).toEqual([expect.objectContaining({ id: 'job-1', ...input })]);
  expect(navigation.goBack).toHaveBeenCalled();
});

test('an edited job is sent as the form shows it, though it was moved meanwhile', async () => {
  await open('job-1');
  await type('apt/ste', 'Suite 3');
  // The job changes in the cloud after the form has read it. Saving must send what is on the
  // screen, so neither 'Katy' nor 29.8 may slip in.
  answers.set(GET_JOB_DETAILS, () => ({ getJobDetailsByJobId: { ...job, city: 'Katy', latitude: 29.8 } }));
  await press('Save');
  // Comparing the text fixes the order of the fields too, and lets no further field with a value
  // pass. Adding an apartment alone keeps the old coordinates.
  expect(JSON.stringify(sent(EDIT_JOB)[0])).toBe(
    JSON.stringify({
      address_1: '1204 Heights Blvd',
      address_2: 'Suite 3',
      city: 'Houston',
      state_id: 'tx',
      country_id: usa.id,
      zip_code: '77008',
      latitude: 29.79,
      longitude: -95.39,
      county: 'Harris',
      id: 'job-1',
    }),
  );
});

test('a job that could not be read is not typed over before it is there', async () => {
  answers.set(GET_JOB_DETAILS, () => {
    throw new GraphqlFailure([{ message: 'Network request failed' }]);
  });
  await open('job-1');
  // The fields are absent and not just empty, so nothing typed can be overwritten when the job
  // arrives. Refresh reads it again.
  expect(screen.queryByLabelText('address')).toBeNull();
  answers.set(GET_JOB_DETAILS, () => ({ getJobDetailsByJobId: job }));
  await press('Refresh');
  expect(screen.getByLabelText('address')).toHaveDisplayValue('1204 Heights Blvd');
});

test('the position fills in the address, also in another country', async () => {
  jest.mocked(readPosition).mockResolvedValue({ latitude: 43, longitude: -79 });
  jest.mocked(places.locate).mockResolvedValue([place('Canada', 'Ontario')]);
  await open();
  await type('apt/ste', 'Suite 3');
  await press('Use GPS Location');
  // Ontario is offered only for the new country, so the form has to fetch the Canadian states
  // before it can show this one. The place names no apartment, so the typed one stays.
  for (const text of ['Ontario', 'Canada']) expect(screen.getByText(text)).toBeOnTheScreen();
  expect(screen.getByLabelText('apt/ste')).toHaveDisplayValue('Suite 3');

  jest.mocked(readPosition).mockRejectedValue(new PositionFailure('denied'));
  await press('Use GPS Location');
  expect(screen.getByText('Location Permission Required')).toBeOnTheScreen();
});

test('an address can be typed while the position is sought, and is not replaced by it', async () => {
  // The promise hands its resolver to find, which lets the test choose when the position arrives.
  let find = (_position: { latitude: number; longitude: number }) => {};
  jest.mocked(readPosition).mockReturnValue(new Promise((resolve) => (find = resolve)));
  await open();
  await press('Use GPS Location');
  await type('apt/ste', 'Suite 3');
  // Typing an apartment leaves the search running, as the position says nothing about it. Typing
  // the city ends the search, and the button is free again at once.
  expect(screen.getByRole('button', { name: 'Use GPS Location', busy: true })).toBeDisabled();
  await type('city', 'Galveston');
  expect(screen.getByRole('button', { name: 'Use GPS Location', busy: false })).toBeEnabled();
  // The position comes too late: its place has the postal code 77449, yet the field stays empty.
  await act(async () => find({ latitude: 30, longitude: -96 }));
  expect(screen.getByLabelText('city')).toHaveDisplayValue('Galveston');
  expect(screen.getByLabelText('zip code')).toHaveDisplayValue('');
});

test('lists that are fetched again by themselves do not disturb whoever types', async () => {
  jest.useFakeTimers();
  // Hides the outer answers within this test. It gathers one function for each request for
  // countries: called with a list it resolves the request, called with nothing it rejects it.
  const answers: ((listed?: (typeof usa)[]) => void)[] = [];
  jest
    .mocked(LocationService.getCountries)
    .mockImplementation(
      () =>
        new Promise((resolve, reject) =>
          answers.push((listed) => (listed ? resolve(listed) : reject(new Error('offline')))),
        ),
    );
  await open();
  expect(screen.getByText('loading...')).toBeOnTheScreen();
  await act(async () => answers[0]?.());
  expect(screen.getByText('Network Error')).toBeOnTheScreen();
  await press('OK');

  // The next request goes out 15 seconds after the failure, this time without the loading text.
  // When it fails too, no second alert appears.
  await act(() => jest.advanceTimersByTimeAsync(15_000));
  expect(answers).toHaveLength(2);
  expect(screen.queryByText('loading...')).toBeNull();
  await act(async () => answers[1]?.());
  expect(screen.queryByText('Network Error')).toBeNull();

  await act(() => jest.advanceTimersByTimeAsync(15_000));
  await act(async () => answers[2]?.([usa, canada]));
  await act(async () => fireEvent.press(screen.getByLabelText('country')));
  expect(screen.getByText('Canada')).toBeOnTheScreen();
  // Unmounted while the fake clock is still in place, so that timers cleared on the way out belong
  // to the same clock that set them.
  screen.unmount();
  jest.useRealTimers();
});

test('the street is looked for once typing pauses', async () => {
  jest.useFakeTimers();
  await open();
  // Each text waits 499 ms, one short of the pause of 500, and the next one starts the wait again.
  // Almost 1.5 seconds pass without a search, until the single millisecond below completes the
  // pause after '120'.
  for (const text of ['1', '12', '120']) {
    await type('address', text);
    await act(() => jest.advanceTimersByTimeAsync(499));
  }
  expect(places.suggest).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTimeAsync(1));
  // The mocked countries repeat their id as short_code, so the 'US' asked for here does not come
  // from getCountries.
  expect(jest.mocked(places.suggest).mock.calls).toEqual([['120', ['US']]]);
  screen.unmount();
  jest.useRealTimers();
});

test('a place in another state is taken with its state, though the states arrive later', async () => {
  jest.useFakeTimers();
  const oklahoma = region('ok', 'Oklahoma');
  // The first reading of the states fails and the second brings Oklahoma. The place is chosen
  // between the two, when there is no list to find its state in.
  jest.mocked(LocationService.getStates).mockRejectedValueOnce(new Error('offline'));
  jest.mocked(LocationService.getStates).mockResolvedValueOnce([texas, oklahoma]);
  jest.mocked(places.suggest).mockResolvedValue([{ id: 'place', title: '1 Main St', subtitle: 'Tulsa' }]);
  jest.mocked(places.details).mockResolvedValue(place('United States', 'Oklahoma'));
  await open('job-1');
  await press('OK');
  await type('address', '1 Main');
  await act(() => jest.advanceTimersByTimeAsync(500));
  await press('1 Main St');
  // After these 15 seconds the states are there, and the state that came with the place must still
  // be known by its name to be selected.
  await act(() => jest.advanceTimersByTimeAsync(15_000));
  expect(screen.getByText('Oklahoma')).toBeOnTheScreen();
  screen.unmount();
  jest.useRealTimers();
});
