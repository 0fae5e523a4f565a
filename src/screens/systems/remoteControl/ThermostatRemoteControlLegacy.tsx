import { ThermostatAccessLevel } from './access';
import { legacyPage, legacyProtocol } from './protocols';
import { RemoteControlFrame, type RemoteControlProps } from './RemoteControlFrame';
import { ThermostatPage } from './ThermostatPage';

/** The screen of thermostats with older firmware. */
export function ThermostatRemoteControlLegacy(props: RemoteControlProps) {
  return (
    <RemoteControlFrame {...props}>
      <ThermostatPage
        {...props}
        accessLevel={props.failure ? ThermostatAccessLevel.View : props.accessLevel}
        protocol={legacyProtocol}
        page={legacyPage(props.dataMap?.statFirmware)}
      />
    </RemoteControlFrame>
  );
}
