/*
 * Follows one thermostat through two streams, one for its datamap and one for its status, and
 * hands what arrives to the caller's listener. Datamap changes come as JSON text and are parsed
 * before they are passed on. A gap in either stream is reported through the same `onGap`, so the
 * listener cannot tell which one it was.
 */
import { ThermostatDatamapSubscription, ThermostatStatusUpdateWithThermostatId } from '@/api/documents';
import { getGraphqlOperation } from '@/api/executor';
import type { PartialDatamap } from '@/datamap';
import { close, listen } from './listen';

interface Listener {
  onDatamap: (changes: PartialDatamap) => void;
  onStatus: () => void;
  /** Changes may have been missed. */
  onGap: () => void;
}

/**
 * Gives undefined for malformed text and for JSON that is not an object: `[1]`, `5` and `null` are
 * all dropped, while `{}` passes.
 */
function changesIn(details: string): PartialDatamap | undefined {
  try {
    const changes: unknown = JSON.parse(details);
    return changes && typeof changes === 'object' && !Array.isArray(changes) ? changes : undefined;
  } catch {
    return undefined;
  }
}

/** Tells what changes on one thermostat, until the returned function is called. */
export function followThermostat(
  ThermostatId: string,
  SystemId: string | undefined,
  OrganizationId: string,
  { onDatamap, onStatus, onGap }: Listener,
): () => void {
  const datamap = getGraphqlOperation(ThermostatDatamapSubscription, { thermostatId: ThermostatId });
  const status = getGraphqlOperation(ThermostatStatusUpdateWithThermostatId, {
    SystemId,
    OrganizationId,
    ThermostatId,
  });
  const streams = [
    listen(
      datamap,
      'onDataMapUpdate',
      ({ details }) => {
        const changes = details && changesIn(details);
        if (changes) onDatamap(changes);
      },
      { gap: onGap },
    ),
    listen(status, 'onThermostatStatusUpdate', onStatus, { gap: onGap }),
  ];
  // `close` empties the array as it unsubscribes, so calling the returned function again does
  // nothing.
  return () => close(streams);
}
