import { StatusBar } from 'expo-status-bar';
import { useEffect } from 'react';
import { lazyComponent } from '@/components/common/navigation/lazyComponent';
import { AwaitedScreen } from '@/components/common/navigation/lazyScreen';
import { lockout } from '@/components/maintenance/lockout';
import { UserValidityType } from '@/constants/userValidity';
import { screenOrientation } from '@/platform/screenOrientation';
import { useAppSelector } from '@/store';
import type { LoggedInUser } from '@/store/user';
import { ThemeProvider, defaultThemeId, useTypefaces } from '@/theme';
import { BrandBackground } from './BrandBackground';
import { Loader } from './Loader';
import { LockoutScreen } from './LockoutScreen';
import { requestPermission } from './push/startPush';
import { useNoticeRouting } from './push/useNoticeRouting';
import { LoginComponent } from './signIn/LoginComponent';

const HomeNavigation = lazyComponent(() => import('./tabs/HomeNavigation'), 'HomeNavigation', AwaitedScreen);

const fetchTabs = () => void HomeNavigation.fetch().catch(() => undefined);

/** What lets a user into the tabs. An e-mail address is not needed here, unlike for the tabs themselves. */
function validityOf({ userPreference }: LoggedInUser): UserValidityType {
  if (!userPreference) return UserValidityType.NotLoggedIn;
  return userPreference.isvalid === true ? UserValidityType.Valid : UserValidityType.Invalid;
}

/** Decides what fills the screen: the splash, a lockout, the sign-in or the tabs. */
export function App() {
  const user = useAppSelector((state) => state.user);
  const hasTypefaces = useTypefaces();
  const activeLockout = lockout.useAnswer();
  const validity = validityOf(user);
  const signedIn = validity !== UserValidityType.NotLoggedIn;
  const { openNotice, navigationStackReady } = useNoticeRouting(signedIn ? user.email : undefined);

  useEffect(() => {
    screenOrientation.lockToPortrait().catch(() => console.log('The screen turns with the phone'));
  }, []);

  useEffect(() => {
    const { email } = user;
    if (validity !== UserValidityType.Valid || !email) return;
    void requestPermission(email, (notice) => openNotice(notice, email));
  }, [user, validity, openNotice]);

  const isStarting = activeLockout === undefined || !hasTypefaces;
  if (!isStarting && activeLockout) {
    return (
      <ThemeProvider initialThemeId={defaultThemeId}>
        <LockoutScreen popupContent={activeLockout} />
      </ThemeProvider>
    );
  }
  if (!isStarting && signedIn) {
    return (
      <ThemeProvider initialThemeId={defaultThemeId}>
        <StatusBar style="dark" animated />
        <HomeNavigation navigationStackReady={navigationStackReady} />
      </ThemeProvider>
    );
  }
  // One picture for the splash and the sign-in: a second one would flash between them.
  return (
    <BrandBackground>
      {isStarting ? (
        <Loader />
      ) : (
        <ThemeProvider initialThemeId={defaultThemeId}>
          <LoginComponent onEnter={fetchTabs} />
        </ThemeProvider>
      )}
    </BrandBackground>
  );
}
