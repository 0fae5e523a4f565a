/*
 * Runs the useSignIn hook against the real store, with the login, the synchronisation and the
 * stored credentials replaced by mocks. Each test first lets the automatic attempt end, then
 * presses sign-in and checks who is in the store.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { createElement, type ReactNode } from 'react';
import { Provider } from 'react-redux';
import { AuthService } from '@/api/auth';
import { feedback } from '@/platform/feedback';
import { SyncStatus } from '@/profiles/offline/syncStatus';
import { AppStore } from '@/store';
import { LoginSyncManager } from '../synchronisation';
import { useSignIn } from './useSignIn';

jest.mock('@/platform/push', () => ({ push: { disablePush: jest.fn() } }));
jest.mock('@/platform/credentials', () => ({
  credentials: { read: async () => null, write: async () => undefined, erase: async () => undefined },
}));

const claims = { email: 'owner@northwind.example' };
/**
 * The claims sit as encoded JSON between the two dots, where parseJwt has to find the email that
 * the tests expect.
 */
const idToken = `e30.${btoa(JSON.stringify(claims))}.c2ln`;
const credentials = { idToken, accessToken: 'access' };

const logIn = jest.spyOn(AuthService, 'loginWithAuth0');
const synchronise = jest.spyOn(LoginSyncManager.prototype, 'handleSync');
const toast = jest.spyOn(feedback, 'toast').mockImplementation(() => undefined);

const wrapper = ({ children }: { children: ReactNode }) =>
  createElement(Provider, { store: AppStore, children });

const showCard = async () => {
  const { result } = renderHook(useSignIn, { wrapper });
  // The hook starts an attempt on mount, and signIn returns at once while one is under way, so a
  // press before this point would do nothing.
  await waitFor(() => expect(result.current.loading).toBe(false));
  return result;
};

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(AuthService, 'checkForLoginCredentails').mockResolvedValue(undefined);
  // Spying again yields the same mock, so its calls are cleared for the test that expects none.
  jest.spyOn(AuthService, 'storeCredentials').mockClear().mockResolvedValue();
  // A valid preference leads the hook to LoginSyncManager, whose handleSync is mocked below.
  jest.spyOn(AuthService, 'getUserPreference').mockResolvedValue({ isvalid: true } as never);
  jest.spyOn(AuthService, 'updateUserName').mockResolvedValue(undefined as never);
  logIn.mockReset().mockResolvedValue(credentials);
  synchronise.mockReset().mockResolvedValue(SyncStatus.SuccessSync);
  toast.mockClear();
  AuthService.resetUserDetails();
});

test('a second press while the login is open changes nothing', async () => {
  const screen = await showCard();
  // Both calls come from the same render, so only the ref, set before the first await, can stop
  // the second.
  await act(() => Promise.all([screen.current.signIn(), screen.current.signIn()]));
  expect(logIn).toHaveBeenCalledTimes(1);
  expect(AppStore.getState().user.email).toBe(claims.email);
});

test('a sign-in that was left does not come true later, nor keep the next one waiting', async () => {
  const screen = await showCard();
  let answer: (late: typeof credentials) => void = () => undefined;
  // Holds the login open until the test calls answer; later logins fall back to the default of
  // beforeEach.
  logIn.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  act(() => void screen.current.signIn());
  act(() => screen.current.leave());
  expect(screen.current.loading).toBe(false);
  // The login resolves after the abort, so neither the storing of credentials nor enter may
  // follow.
  await act(async () => answer(credentials));
  expect(AppStore.getState().user).toEqual({});
  expect(AuthService.storeCredentials).not.toHaveBeenCalled();

  await act(() => screen.current.signIn());
  expect(AppStore.getState().user.email).toBe(claims.email);
});

test('who is signed out during the synchronisation stays out', async () => {
  const screen = await showCard();
  synchronise.mockImplementation(async () => {
    // The synchronisation reports success, yet the token is no longer that of the sign-in, so the
    // hook returns before its dispatch.
    AuthService.resetUserDetails();
    return SyncStatus.SuccessSync;
  });
  await act(() => screen.current.signIn());
  expect(AppStore.getState().user).toEqual({});
  expect(screen.current.loading).toBe(false);
});

test('a failed synchronisation keeps the card, whose button tries again', async () => {
  const screen = await showCard();
  // Only the first synchronisation fails; the second press runs the whole sign-in again.
  synchronise.mockResolvedValueOnce(SyncStatus.FailedSync);
  await act(() => screen.current.signIn());
  expect(AppStore.getState().user).toEqual({});
  await waitFor(() => expect(toast).toHaveBeenCalledTimes(1));
  await act(() => screen.current.signIn());
  expect(AppStore.getState().user.email).toBe(claims.email);
});
