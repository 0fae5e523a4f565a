import { ThermostatAccessLevel } from './access';
import { universalPage, universalProtocol } from './protocols';
import { RemoteControlFrame, type RemoteControlProps } from './RemoteControlFrame';
import { ThermostatPage } from './ThermostatPage';

/** The screen of newer thermostats. */
export function ThermostatRemoteControlUniversal(props: RemoteControlProps) {
  return (
    <RemoteControlFrame {...props}>
      <ThermostatPage
        {...props}
        accessLevel={props.failure ? ThermostatAccessLevel.View : props.accessLevel}
        protocol={universalProtocol}
        page={universalPage(props.dataMap?.statModel)}
      />
    </RemoteControlFrame>
  );
}
