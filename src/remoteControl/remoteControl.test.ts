import { act, renderHook } from '@testing-library/react-native';
import type { PartialDatamap } from '@/datamap';
import { connect, type Dialect, type Told } from './page/connection';
import * as dialects from './page/dialects';
import { changesInTurn } from './changesInTurn';
import { PageLink } from './PageLink';
import {
  legacyPage,
  legacyProtocol,
  mapAccessLevel,
  universalPage,
  universalProtocol,
  type PageProtocol,
} from './protocols';
import { useHeldChanges } from './useHeldChanges';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** The app's end of a line and the page's, joined. */
function join(protocol: PageProtocol, dialect: Dialect) {
  const toPage: ((event: { data: string }) => void)[] = [];
  const heard: Told[] = [];
  const sent: string[] = [];
  const changed: unknown[] = [];
  const link = new PageLink(protocol, (text) => {
    sent.push((JSON.parse(text) as { type: string }).type);
    toPage.forEach((listen) => listen({ data: text }));
  });
  Object.assign(window, {
    addEventListener: (_type: string, listen: (typeof toPage)[number]) => toPage.push(listen),
    ReactNativeWebView: { postMessage: (text: string) => changed.push(link.receive(text)) },
  });
  const load = () => {
    link.loadStarted();
    toPage.length = 0;
    const change = connect(dialect, (news) => heard.push(news));
    link.loaded();
    jest.runAllTimers();
    return change;
  };
  return { link, load, heard, sent, changed };
}

describe.each([
  [
    'newer',
    universalProtocol,
    dialects.universal,
    ['@tovrel-axo/data', '@tovrel-axo/access', '@tovrel-axo/info'],
  ],
  ['older', legacyProtocol, dialects.legacy, ['accessLevel', 'data']],
])('with a page of %s thermostats', (_age, protocol, dialect, types) => {
  it('tells what it knows once the page listens, and what changes afterwards', () => {
    const { link, load, heard, sent } = join(protocol, dialect);
    link.show({ dataMap: { mode: 1 }, accessLevel: 'View' });
    link.show({ dataMap: { mode: 2 }, accessLevel: 'Temp' });
    expect(sent).toEqual([]);
    load();
    expect(sent).toEqual(types);
    expect(Object.assign({}, ...heard)).toEqual({ datamap: { mode: 2 }, mayEdit: true });

    link.show({ dataMap: { mode: 3 }, accessLevel: 'View' });
    jest.runAllTimers();
    expect(Object.assign({}, ...heard)).toEqual({ datamap: { mode: 3 }, mayEdit: false });

    link.loadStarted();
    const before = sent.length;
    link.show({ dataMap: { mode: 0 }, accessLevel: 'View' });
    jest.runAllTimers();
    expect(sent).toHaveLength(before);
    load();
    expect(Object.assign({}, ...heard)).toMatchObject({ datamap: { mode: 0 } });
  });

  it('hears the changes of the page, and nothing else', () => {
    const { link, load, changed } = join(protocol, dialect);
    load()({ hspHome: 21, cspHome: 24 });
    expect(changed.at(-1)).toEqual({ hspHome: 21, cspHome: 24 });
    const foreign = [
      '',
      'null',
      '[]',
      '{"type":"other","data":{"mode":1}}',
      `{"type":"${protocol.changesType}","data":[1]}`,
    ];
    expect(foreign.map((text) => link.receive(text))).toEqual(foreign.map(() => undefined));
  });
});

it.each([
  ['3.10.0', 'v171'],
  ['3.0.9', 'v170'],
  ['2.10.0', 'v170'],
  ['2.9.5', 'v162'],
  ['2.8.0', 'v156.1'],
  ['2.7.3', 'v156'],
  ['2.6.1', 'v148'],
  ['1.0.0', 'v137'],
  ['3.1.0.12', 'v171'],
  ['2.9', 'v137'],
  [undefined, 'v137'],
])('shows firmware %s by the page %s', (firmware, folder) => {
  expect(legacyPage(firmware)).toBe(`/builds/${folder}/index.html`);
});

it('tells the newer pages apart, and the access as they know it', () => {
  expect(universalPage('AXOLITE_R33')).toContain('v3.6.16');
  expect(universalPage()).toContain('v3.7.16');
  expect(['Full', 'Temp', 'View', 'Offline', undefined].map(mapAccessLevel)).toEqual([2, 2, 1, 0, 0]);
});

it('saves quick changes one after the other, also past a failed one', async () => {
  const answers: ((isTaken: boolean) => void)[] = [];
  const save = jest.fn(
    () => new Promise<void>((resolve, reject) => answers.push((isTaken) => (isTaken ? resolve() : reject()))),
  );
  const change = changesInTurn('hall', save);
  const first = change({ hspHome: 20 }).catch(() => 'refused');
  await act(async () => undefined);
  const second = change({ hspHome: 21 });
  // The screen was closed and opened again.
  void changesInTurn('hall', save)({ hspHome: 22, mode: 1 });
  await act(async () => undefined);
  expect(save.mock.calls).toEqual([[{ hspHome: 20 }]]);
  answers[0]?.(false);
  expect(await first).toBe('refused');
  await act(async () => undefined);
  expect(save.mock.calls.slice(1)).toEqual([[{ hspHome: 22, mode: 1 }]]);
  answers[1]?.(true);
  await second;
});

describe('a change in a page', () => {
  const open = (datamap: PartialDatamap, id?: string) =>
    renderHook((stored: PartialDatamap) => useHeldChanges(stored, id), { initialProps: datamap });
  const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

  it('shows until the datamap has it, half a minute at most', async () => {
    const { result, rerender } = open({ mode: 1, tempIndoor: 20 });
    await act(async () => result.current.hold({ mode: 2 }, Promise.resolve()));
    await pass(20);
    rerender({ mode: 1, tempIndoor: 21 });
    expect(result.current.shown).toEqual({ mode: 2, tempIndoor: 21 });
    rerender({ mode: 2 });
    rerender({ mode: 3 });
    expect(result.current.shown).toEqual({ mode: 3 });

    await act(async () => result.current.hold({ mode: 0 }, Promise.resolve()));
    await pass(29);
    expect(result.current.shown).toEqual({ mode: 0 });
    await pass(1);
    expect(result.current.shown).toEqual({ mode: 3 });
  });

  it('that is taken back outlives the answer to the first one', async () => {
    const { result, rerender } = open({ hspHome: 20 });
    await act(async () => result.current.hold({ hspHome: 21 }, Promise.resolve()));
    await act(async () => result.current.hold({ hspHome: 20 }, Promise.resolve()));
    rerender({ hspHome: 21 });
    expect(result.current.shown).toEqual({ hspHome: 20 });
    rerender({ hspHome: 20 });
    rerender({ hspHome: 22 });
    expect(result.current.shown).toEqual({ hspHome: 22 });
  });

  it('is still there when the screen is opened again before the thermostat has answered', async () => {
    const { result, unmount } = open({ mode: 1 }, 'hall');
    await act(async () => result.current.hold({ mode: 2 }, Promise.resolve()));
    unmount();
    expect(open({ mode: 1 }, 'attic').result.current.shown).toEqual({ mode: 1 });
    const again = open({ mode: 1 }, 'hall').result;
    expect(again.current.shown).toEqual({ mode: 2 });
    await pass(30);
    expect(again.current.shown).toEqual({ mode: 1 });
  });

  it('that was refused goes, and the page is told again', async () => {
    const { result } = open({ mode: 3 });
    const before = result.current.shown;
    await act(async () => result.current.hold({ mode: 0 }, Promise.reject(new Error('refused'))));
    expect(result.current.shown).toEqual({ mode: 3 });
    expect(result.current.shown).not.toBe(before);

    let refuse = () => {};
    const refused = new Promise((_resolve, reject) => (refuse = () => reject(new Error('refused'))));
    await act(async () => result.current.hold({ mode: 0 }, refused));
    await act(async () => result.current.hold({ mode: 2 }, new Promise(() => {})));
    await act(async () => refuse());
    expect(result.current.shown).toEqual({ mode: 2 });
  });
});
