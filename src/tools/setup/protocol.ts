import { getThermostatProtocolByName } from '@/profiles/offline/profileStore';
import { ThermostatProtocolTypes } from '../local/protocols';
import type { ProtocolDetails } from '../routes';

/** The protocol of a set-up that was opened without one. */
export const r33Protocol = (): ProtocolDetails =>
  getThermostatProtocolByName(ThermostatProtocolTypes.R33) ?? { name: ThermostatProtocolTypes.R33 };
