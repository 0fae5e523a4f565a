import { NotAvailableYet } from '@/components/NotAvailableYet';
import type { PartialDatamap } from '@/datamap';
import { RemoteControlFrame, type RemoteControlProps } from './RemoteControlFrame';

interface UniversalProps extends RemoteControlProps {
  /** Receives each change that is made on the thermostat's screen. */
  updateDatamap: (changes: PartialDatamap) => void;
}

/** The screen of newer thermostats. Its page is still to come. */
export function ThermostatRemoteControlUniversal({ updateDatamap: _, ...props }: UniversalProps) {
  return (
    <RemoteControlFrame {...props}>
      <NotAvailableYet what="Remote control" />
    </RemoteControlFrame>
  );
}
