import { AppState } from 'react-native';
import { network } from '../network';

/** A phone that slept this long has probably lost its connections without noticing. */
const LONG_SLEEP = 30_000;

/** Calls the listener when open connections are probably dead: after a long sleep, or on another or a regained network. */
export function onComeback(listener: () => void): void {
  let leftAt = Infinity;
  AppState.addEventListener('change', (state) => {
    if (state === 'background') leftAt = Date.now();
    if (state !== 'active') return;
    if (Date.now() - leftAt > LONG_SLEEP) listener();
    leftAt = Infinity;
  });

  let reachedOver: string | undefined;
  network.listen(({ isConnected, type }) => {
    const path = isConnected ? type : 'none';
    const returned = reachedOver !== undefined && path !== reachedOver && path !== 'none';
    reachedOver = path;
    if (returned) listener();
  });
}
