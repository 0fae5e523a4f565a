import type { ProtocolOption } from '@/routes/profiles';
import { RenamedThermostatProtocolMapping, ThermostatProtocolTypes } from '@/tools/local/protocols';
import { getThermostatProtocolByName, getThermostatProtocols } from './offline/profileStore';

interface Protocol extends Omit<ProtocolOption, 'id' | 'original_name'> {
  id?: string;
}

export const protocolOption = ({ id = '', name, ...flags }: Protocol): ProtocolOption => ({
  ...flags,
  id,
  name: RenamedThermostatProtocolMapping[name] ?? name,
  original_name: name,
});

/** Without an id where the reference data are not on the phone yet. */
export const protocolNamed = (name: string): ProtocolOption =>
  protocolOption(getThermostatProtocolByName(name) ?? { name });

const offered: readonly string[] = [ThermostatProtocolTypes.R33, ThermostatProtocolTypes.Unitary];

/** The protocols for which profiles are made. */
export const getProtocolOptions = (): ProtocolOption[] =>
  getThermostatProtocols()
    .filter(({ name }) => offered.includes(name))
    .map(protocolOption);
