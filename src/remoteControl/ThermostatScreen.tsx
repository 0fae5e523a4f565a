import { isUniversal, ThermostatAccessLevel } from './access';
import { legacyPage, legacyProtocol, universalPage, universalProtocol } from './protocols';
import { RemoteControlFrame, type RemoteControlProps } from './RemoteControlFrame';
import { ThermostatPage } from './ThermostatPage';

/** A thermostat's own screen under what the dealer may do there. Older firmware has another one. */
export function ThermostatScreen(props: RemoteControlProps) {
  const { dataMap = {}, accessLevel, failure } = props;
  const shown = { ...props, accessLevel: failure ? ThermostatAccessLevel.View : accessLevel };
  return (
    <RemoteControlFrame {...props}>
      {isUniversal(dataMap) ? (
        <ThermostatPage
          key="universal"
          {...shown}
          protocol={universalProtocol}
          page={universalPage(dataMap.statModel)}
        />
      ) : (
        <ThermostatPage
          key="legacy"
          {...shown}
          protocol={legacyProtocol}
          page={legacyPage(dataMap.statFirmware)}
        />
      )}
    </RemoteControlFrame>
  );
}
