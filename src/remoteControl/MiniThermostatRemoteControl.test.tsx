import { act, render } from '@testing-library/react-native';
import { initialState } from '@/datamap';
import { feedback } from '@/platform/feedback';
import type { WebViewProps } from '@/platform/webView';
import { defaultThemeId, ThemeProvider } from '@/theme';
import { MiniThermostatRemoteControl } from './MiniThermostatRemoteControl';

let page: WebViewProps | undefined;
jest.mock('@/platform/webView', () => ({
  WebView: (props: WebViewProps) => {
    page = props;
    return null;
  },
}));

// A taken change is held for a while.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const never = new Promise<never>(() => undefined);

it.each([
  ['taken', () => Promise.resolve('success'), undefined, 0],
  ['taken at the second attempt', () => Promise.reject(new Error('slow')), true, 0],
  ['refused', () => Promise.reject(new Error('slow')), false, 1],
  ['out of reach', () => Promise.resolve(false), undefined, 1],
])(
  'writes every key of a change that is %s, and tells a failure once',
  async (_case, last, backup, alerts) => {
    const alert = jest.spyOn(feedback, 'alert').mockReset();
    // The second key replaces the write of the first.
    const updateKeyHandler = jest.fn((key: string) => (key === 'cspHome' ? last() : never));
    const callingBackupUpdate = jest.fn(() => Promise.resolve(backup ?? false));
    render(
      <ThemeProvider initialThemeId={defaultThemeId}>
        <MiniThermostatRemoteControl
          dataMap={{ ...initialState, statFirmware: '3.1.0' }}
          accessLevel="Full"
          thermostatId=""
          isCommissioned
          toggleCommissioned={jest.fn()}
          updateKeyHandler={updateKeyHandler}
          callingBackupUpdate={callingBackupUpdate}
        />
      </ThemeProvider>,
    );
    const text = JSON.stringify({ type: 'data', data: { hspHome: 21, cspHome: 24 } });
    await act(async () => page?.onMessage(text));
    expect(updateKeyHandler.mock.calls).toEqual([
      ['hspHome', 21],
      ['cspHome', 24],
    ]);
    expect(callingBackupUpdate).toHaveBeenCalledTimes(backup === undefined ? 0 : 1);
    expect(alert).toHaveBeenCalledTimes(alerts);
  },
);
