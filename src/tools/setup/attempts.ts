import { thermostatNotAPAlertData } from '@/components/common/alerts/catalogue';
import type { AlertData } from '@/components/common/alerts/types';
import { otherNetworkAlertData } from '../local/otherNetwork';
import {
  connectToAP,
  disconnectFromThermostat,
  isApModeConnected,
  joinedNetwork,
  type ManualNetworkSettings,
} from '../local/thermostat';

const ATTEMPTS = 3;

/** Runs `attempt` until it says that it went well, three times at most and no more once `isOver`. */
export async function attemptThrice(
  attempt: () => Promise<boolean>,
  isOver: () => boolean = () => false,
): Promise<boolean> {
  for (let count = 0; count < ATTEMPTS && !isOver(); count += 1) {
    if (await attempt().catch(() => false)) return true;
  }
  return false;
}

export interface HomeNetwork {
  networkName: string;
  password: string;
  advancedOptions: ManualNetworkSettings;
  /** The own network of the thermostat that it was chosen for. */
  accessPoint?: string;
}

/**
 * "unanswered" may be a success: a thermostat that joins leaves its own network, at times before it has answered.
 * "unsent": the phone was not on that network.
 */
export type JoinOutcome = 'accepted' | 'refused' | 'unanswered' | 'unsent';

export const notJoinedAlertData: AlertData = {
  title: 'WiFi Not Connected',
  description: 'The thermostat has not taken the network. Check the password and try again.',
  positiveButtonText: 'OK',
};

export const notSentAlertData = (accessPoint: string | undefined): AlertData =>
  accessPoint ? otherNetworkAlertData(accessPoint) : thermostatNotAPAlertData;

/** Hands the thermostat the home network, three times at most. */
export async function joinHomeNetwork(
  { networkName, password, advancedOptions, accessPoint }: HomeNetwork,
  isOver: () => boolean = () => false,
): Promise<JoinOutcome> {
  let outcome: JoinOutcome = 'unsent';
  let meant = accessPoint;
  for (let count = 0; count < ATTEMPTS && !isOver(); count += 1) {
    // On another network something else may answer at the thermostat's address, and must not get the password.
    const joined = await joinedNetwork();
    meant ??= joined;
    if (joined !== meant || !(await isApModeConnected())) return count === 0 ? 'unsent' : 'unanswered';
    const answer = await connectToAP(networkName, password, advancedOptions).catch(() => undefined);
    if (answer?.status === 200) return 'accepted';
    outcome = answer ? 'refused' : 'unanswered';
  }
  return outcome;
}

/** Lets the thermostat go without a home network. It may be out of reach already. */
export const endAccessPoint = (accessPoint: string | undefined) =>
  disconnectFromThermostat(accessPoint).then(
    () => true,
    () => false,
  );
