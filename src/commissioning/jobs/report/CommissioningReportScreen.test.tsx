/*
 * Drives the report screen through its buttons, while files, the PDF view and the cloud's answers
 * are mocks steered by hand. `open` renders with the handed reports and lets the loading timer
 * run, `arrive` completes the newest download and reports the file as read, and `mockView` shows
 * which file and page the view was given. A download stays pending until its test settles it, so
 * the state in between can be looked at.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { defaultJob } from '@/constants/jobs';
import { hand } from '@/flow';
import { setCurrentJob } from '@/flow/job';
import { testFlow } from '@/flow/testing';
import { files, type Download } from '@/platform/files';
import { graphqlClient } from '@/platform/graphql';
import type { PdfViewProps } from '@/platform/pdf';
import { CommissioningReportScreen } from './CommissioningReportScreen';

jest.mock('@/platform/files', () => ({
  files: {
    pathOf: (name: string) => `/cache/${name}`,
    exists: jest.fn(),
    download: jest.fn(),
    publish: jest.fn(async () => {}),
    remove: jest.fn(),
    share: jest.fn(),
  },
}));
/**
 * Jest lifts `jest.mock` above the imports, and its factory may use a variable of this file when
 * the name begins with `mock`.
 */
let mockView: PdfViewProps;
jest.mock('@/platform/pdf', () => ({
  // Draws nothing and keeps its latest props, so a test can call `onLoad` or `onError` in the
  // view's place.
  PdfView: (props: PdfViewProps) => {
    mockView = props;
    return null;
  },
}));

const dealer_report = 'https://reports/CommissioningReport-1.pdf?signed';
const home_owner = 'https://reports/HomeownerReport-1.pdf?signed';
const dealerFile = '/cache/CommissioningReport-1.pdf';
const homeownerFile = '/cache/HomeownerReport-1.pdf';

const signAnew = (address: string) =>
  jest.spyOn(graphqlClient, 'query').mockResolvedValue({ data: { getReportSignedUrl: address } } as never);

interface Underway {
  succeed: () => void;
  fail: () => void;
  cancel: jest.Mock;
}
let downloads: Underway[];

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
  downloads = [];
  // `clearAllMocks` forgets calls but not implementations, so a `true` that a test sets for
  // `exists` would outlive it without this line.
  jest.mocked(files.exists).mockResolvedValue(false);
  jest.mocked(files.remove).mockResolvedValue();
  jest.mocked(files.download).mockImplementation(() => {
    const underway = {} as Underway;
    const download = new Promise<void>((resolve, reject) => {
      underway.succeed = () => resolve();
      underway.fail = () => reject(new Error('broken'));
    }) as Download;
    // A cancelled download rejects just as a broken one does, so the hook must tell the two apart
    // by itself.
    underway.cancel = jest.fn(underway.fail);
    downloads.push(underway);
    return Object.assign(download, { cancel: underway.cancel });
  });
});
afterEach(() => jest.useRealTimers());

/**
 * The hook starts a fetch from a timer, which stands still under fake timers until it is advanced.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(100));
const open = async (urls: Record<string, string>, address_1 = '') => {
  const reports = Object.fromEntries(Object.entries(urls).map(([type, url]) => [type, { id: type, url }]));
  render(
    <CommissioningReportScreen navigation={{} as never} route={{} as never} />,
    testFlow(hand({ reports }), setCurrentJob({ ...defaultJob, address_1 })),
  );
  await settle();
};
const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));
const arrive = async (pageCount: number) => {
  await act(async () => downloads.at(-1)?.succeed());
  // A report counts as read when the view has loaded it, not when its file is there.
  act(() => mockView.onLoad?.(pageCount));
};

test('pages through a report, and starts the other one at its first page', async () => {
  await open({ dealer_report, home_owner });
  expect(screen.getByText('0 of 0')).toBeOnTheScreen();
  await arrive(2);
  fireEvent.press(screen.getByLabelText('Next page'));
  expect(screen.getByText('2 of 2')).toBeOnTheScreen();
  expect(screen.getByLabelText('Next page')).toBeDisabled();

  await press('Homeowner');
  expect(screen.getByRole('button', { name: 'Share Report' })).toBeDisabled();
  await settle();
  await arrive(3);
  // The view counts pages from 0 and the text from 1.
  expect(mockView).toMatchObject({ path: homeownerFile, page: 0 });
  expect(screen.getByText('1 of 3')).toBeOnTheScreen();
});

test('a report left behind is cancelled and takes no place', async () => {
  await open({ dealer_report, home_owner });
  await press('Homeowner');
  expect(downloads[0]?.cancel).toHaveBeenCalled();
  await settle();
  await arrive(1);
  expect(mockView.path).toBe(homeownerFile);
  // The rejection of the cancelled download must not open the alert.
  expect(screen.queryByText('Error')).toBeNull();
});

test.each([
  ['the same address', home_owner],
  ['a new address, as the first has run out', `${home_owner}-again`],
])(
  'a file that cannot be read is fetched anew from %s, and the report before it stays',
  async (_, address) => {
    signAnew(address);
    await open({ dealer_report, home_owner });
    await arrive(2);
    await press('Homeowner');
    await settle();
    await act(async () => downloads.at(-1)?.succeed());
    act(() => mockView.onError?.(new Error('no PDF')));
    expect(screen.getByText('Error')).toBeOnTheScreen();
    expect(files.remove).toHaveBeenCalledWith(homeownerFile);
    // The failed file gives way to the dealer report, which was read before. Homeowner stays
    // selected, though, hence sharing is disabled.
    expect(mockView.path).toBe(dealerFile);
    await press('OK');
    expect(screen.getByRole('button', { name: 'Share Report' })).toBeDisabled();
    await press('Homeowner');
    await settle();
    // In the case of the same address, the retry alone starts this second download, as nothing
    // else has changed for the hook.
    expect(files.download).toHaveBeenLastCalledWith(address, homeownerFile);
    await arrive(1);
    expect(screen.getByText('1 of 1')).toBeOnTheScreen();
  },
);

test('a report whose address was not told can be asked for again, while the other one is shown', async () => {
  signAnew('');
  await open({ dealer_report: '', home_owner });
  // One empty address opens the alert at once, and the screen starts with the homeowner report.
  expect(screen.getByText('Error')).toBeOnTheScreen();
  await press('OK');
  await arrive(1);
  expect(mockView.path).toBe(homeownerFile);
  // The cloud still gives an empty address, so this press ends in the alert that the next line
  // closes.
  await press('Dealer');
  await press('OK');
  signAnew(dealer_report);
  await press('Dealer');
  await settle();
  await arrive(1);
  expect(mockView.path).toBe(dealerFile);
});

test.each([
  ['12/14 Elm', 'Homeowner_Report_12_14 Elm.pdf'],
  ['../up', 'Homeowner_Report_.._up.pdf'],
  [' ', 'Homeowner_Report.pdf'],
])('shares a stored report of "%s" as %s', async (address, name) => {
  jest.mocked(files.exists).mockResolvedValue(true);
  await open({ home_owner }, address);
  act(() => mockView.onLoad?.(1));
  expect(files.download).not.toHaveBeenCalled();
  await press('Share Report');
  expect(files.share).toHaveBeenCalledWith({
    title: 'Share Report',
    subject: 'Homeowner_Report',
    path: homeownerFile,
    name,
  });
});
