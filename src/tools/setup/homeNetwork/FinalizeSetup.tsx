/*
 * Ends the set-up by handing the thermostat the chosen home network or, in the other mode, by
 * letting it go without one. The route's `type` picks the mode. `join` and `skip` both show a
 * waiting text, await the thermostat and then either go back to the first screen or raise an
 * alert. Beside that, the settings can be reviewed in a modal, for which a `SettingsReview` feeds
 * the datamap into the state.
 */
import { StackActions } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { AppState, Image, StyleSheet } from 'react-native';
import { failedToScanErrorAlertData } from '@/components/common/alerts/catalogue';
import type { AlertData } from '@/components/common/alerts/types';
import { ModalComponent } from '@/components/common/sheets/ModalComponent';
import { Images } from '@/constants/images';
import { Routes } from '@/constants/routes';
import { StringConstants } from '@/constants/strings';
import { CommissionStatus, type Datamap } from '@/datamap';
import { MiniThermostatRemoteControl } from '@/remoteControl/MiniThermostatRemoteControl';
import type { SetupScreenProps } from '@/routes/thermostatSetup';
import { disconnectCurrentWifi } from '@/utils/wifi';
import { endAccessPoint, joinHomeNetwork, notJoinedAlertData, notSentAlertData } from '../attempts';
import { SetupAlert } from '../SetupAlert';
import { usePause } from '../usePause';
import { chosenNetwork } from './chosenNetwork';
import { FinalizeType } from './finalizeType';
import { SettingsReview } from './SettingsReview';
import { LinkRow, StepPage, StepText } from './StepPage';

const { Loader, NavigationBarTitle, Tools } = StringConstants;
const Texts = Tools.SetupThermostat.FinalizeSetup;
const { Commissioned, Commissioning } = CommissionStatus;

/** Reads the thermostat's settings, again and again while they are looked at. */
function useSettingsReview(isReviewing: boolean, accessPoint?: string) {
  const [datamap, setDatamap] = useState<Datamap>();
  // Created once for each mount, so a later change of `accessPoint` doesn't reach it.
  const [review] = useState(() => new SettingsReview(setDatamap, accessPoint));
  // Reads at once on mount and again whenever the review opens or closes. `void` drops the
  // promise, since an effect may return nothing but a clean-up function.
  useEffect(() => void review.read(), [review, isReviewing]);

  // The repeated reading runs only while the review is open and the app is in front. `follow` is
  // called once by hand because the listener reports only later changes. The clean-up also stops
  // the reading, or it would go on after the review is closed or the screen is gone.
  useEffect(() => {
    if (!isReviewing) return;
    // Also while the phone is on another network: it may come back by itself.
    const follow = (appState: string) =>
      appState === 'active' ? review.startReading() : review.stopReading();
    follow(AppState.currentState);
    const subscription = AppState.addEventListener('change', follow);
    return () => {
      subscription.remove();
      review.stopReading();
    };
  }, [review, isReviewing]);
  return { datamap, review };
}

/** The last step: the thermostat joins the chosen network, or leaves its own without one. */
export function FinalizeSetup({
  navigation,
  route: { params },
}: SetupScreenProps<{ type?: FinalizeType; networkName?: string; accessPoint?: string } | undefined>) {
  // Any other type, and a route without parameters, shows the way to skip the home network.
  const isFinalizing = params?.type === FinalizeType.Finalize;
  const [isReviewing, setReviewing] = useState(false);
  // The waiting text is also the flag: undefined means that nothing is awaited.
  const [wait, setWait] = useState<string>();
  const [alert, setAlert] = useState<AlertData>();
  const { datamap, review } = useSettingsReview(isReviewing, params?.accessPoint);
  const pause = usePause();

  // False until the first datamap has arrived, so the toggle then asks for `Commissioned`.
  const isCommissioned = datamap?.commissionStatus === Commissioned;
  // Hides the review first and shows the loader after 100 ms, for another 1,400 ms. Both Cancel
  // and Done end here, so Cancel takes back no change that was already made.
  const closeReview = async () => {
    setReviewing(false);
    await pause(100);
    setWait(Loader.Loading);
    await pause(1_400);
    setWait(undefined);
  };

  const chooseAgain = () => navigation.dispatch(StackActions.popTo(Routes.ThermostatSetup.ConnectToWifi));
  // The network is fetched at the press, not at the render. Without one there is nothing to send,
  // and the user is led back to choose.
  const join = async () => {
    const network = chosenNetwork.get();
    if (!network) return chooseAgain();
    setWait('Sending the network to the thermostat...');
    // Leaving the screen ends the attempts: `joinHomeNetwork` asks before each one. A request
    // already under way still runs to its end.
    const outcome = await joinHomeNetwork(network, () => !navigation.isFocused());
    setWait(undefined);
    // After the user has left, the outcome must neither raise an alert nor move the navigation.
    if (!navigation.isFocused()) return;
    if (outcome === 'refused') return setAlert(notJoinedAlertData);
    if (outcome === 'unsent') return setAlert(notSentAlertData(network.accessPoint));
    // Reached by "accepted" and by "unanswered", since a thermostat that has joined may be gone
    // before it answers. Only then does the phone leave its current network, and a failure of that
    // is ignored.
    navigation.dispatch(StackActions.popToTop());
    disconnectCurrentWifi().catch(() => undefined);
  };
  // `endAccessPoint` turns a failure into false and doesn't reject, so the waiting text is cleared
  // either way.
  const skip = async () => {
    setWait(Loader.Disconnecting);
    const isDone = await endAccessPoint(params?.accessPoint);
    setWait(undefined);
    if (!navigation.isFocused()) return;
    if (isDone) navigation.dispatch(StackActions.popToTop());
    else setAlert(failedToScanErrorAlertData);
  };

  // `onAccept` compares the alert by identity, so `join` has to set the very object
  // `notJoinedAlertData`; a copy would just close without leading back to the choice of network.
  return (
    <StepPage
      navigation={navigation}
      title={Texts.Title}
      waitingFor={wait}
      alert={
        <SetupAlert
          alert={alert}
          onClose={() => setAlert(undefined)}
          onAccept={(accepted) => accepted === notJoinedAlertData && chooseAgain()}
        />
      }
    >
      {isFinalizing ? (
        <>
          <StepText>{Texts.Description1}</StepText>
          <LinkRow text={Texts.ConnectToWifi} onPress={() => void join()} />
          <Image source={Images.setup_thermostat.step_5} resizeMode="contain" style={styles.picture} />
          <StepText>{Texts.Description2}</StepText>
          <StepText>{Texts.Description3}</StepText>
        </>
      ) : (
        <>
          <StepText>{Texts.SkipDescription1}</StepText>
          <LinkRow text={Texts.SkipConnectToWifi} onPress={() => void skip()} />
          <StepText>{Texts.SkipDescription2}</StepText>
        </>
      )}
      <LinkRow text={Texts.ReviewSettings} onPress={() => setReviewing(true)} />
      <ModalComponent
        visibility={isReviewing}
        title={Texts.ReviewSettings}
        backActionText={NavigationBarTitle.Cancel}
        backAction={() => void closeReview()}
        nextActionText={NavigationBarTitle.Done}
        nextAction={() => void closeReview()}
      >
        <MiniThermostatRemoteControl
          dataMap={datamap}
          accessLevel="Full"
          // A thermostat doesn't tell its own, and one that was stored before is another's.
          thermostatId=""
          isCommissioned={isCommissioned}
          toggleCommissioned={() => review.showMenus(isCommissioned ? Commissioning : Commissioned)}
          updateKeyHandler={(key, value) => review.change(key, value)}
          callingBackupUpdate={() => review.writeNow()}
        />
      </ModalComponent>
    </StepPage>
  );
}

const styles = StyleSheet.create({ picture: { width: 150, height: 150, alignSelf: 'center' } });
