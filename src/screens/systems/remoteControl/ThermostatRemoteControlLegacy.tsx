import { NotAvailableYet } from '@/components/NotAvailableYet';
import { RemoteControlFrame, type RemoteControlProps } from './RemoteControlFrame';

/** The screen of thermostats with older firmware, which saves its changes itself. Its page is still to come. */
export function ThermostatRemoteControlLegacy(props: RemoteControlProps) {
  return (
    <RemoteControlFrame {...props}>
      <NotAvailableYet what="Remote control" />
    </RemoteControlFrame>
  );
}
