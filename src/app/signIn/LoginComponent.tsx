/*
 * Puts the sign-in screen together around useSignIn, which tries the stored credentials on mount.
 * While its loading flag is true, the loader and the way out lie over the card; the card's button
 * starts another attempt through the same hook.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { getBrandName } from '@/constants/brand';
import { StringConstants } from '@/constants/strings';
import { startFetchingQuietly } from '@/utils/fetchQuietly';
import { Loader } from '../Loader';
import { getAppTitle, getLoginWelcomeMessage } from './brandTexts';
import { SlowSignIn } from './SlowSignIn';
import { useSignIn } from './useSignIn';
import { WelcomeMessage } from './WelcomeMessage';

/** Shown while nobody is signed in. Stored credentials let the user in without a touch. */
export function LoginComponent({ onEnter }: { onEnter: () => void }) {
  const { loading, loaderText, signIn, leave } = useSignIn(onEnter);
  const brand = getBrandName();
  // Whom the stored credentials let in never needs the card.
  const [hasCard, setHasCard] = useState(false);
  // Setting state while rendering makes React render again at once, and the check of hasCard ends
  // the loop. It never goes back to false, so a later sign-in hides the card without unmounting
  // it.
  if (!loading && !hasCard) setHasCard(true);
  useEffect(() => {
    if (!loading) startFetchingQuietly();
  }, [loading]);
  return (
    <View style={{ flex: 1 }}>
      {hasCard && (
        <WelcomeMessage
          isSigningIn={loading}
          userState={{
            appTitle: getAppTitle(brand),
            welcomeMessage: getLoginWelcomeMessage(brand),
            bodyText: StringConstants.Login.LoginWelcomeDescription,
            actionText: StringConstants.Button.Title.SignIn,
            loginAction: () => void signIn(),
          }}
        />
      )}
      {loading && <Loader loadingText={loaderText} />}
      {loading && <SlowSignIn key={loaderText} onLeave={leave} />}
    </View>
  );
}
