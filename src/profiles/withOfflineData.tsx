import { useCallback, useEffect, useState, type ComponentType } from 'react';
import { AwaitedScreen } from '@/components/common/navigation/lazyScreen';
import { areOfflineDataThere, offlineDataArrival } from './offline/arrival';

/** A screen, or a navigator, that opens once the phone holds the offline data: its screens read them while they draw. */
export function withOfflineData<Props extends object>(Screen: ComponentType<Props>): ComponentType<Props> {
  return function ScreenWithOfflineData(props: Props) {
    const [state, setState] = useState<'awaited' | 'there' | 'failed'>(
      areOfflineDataThere() ? 'there' : 'awaited',
    );
    const open = useCallback(() => {
      setState('awaited');
      offlineDataArrival().then(
        () => setState('there'),
        () => setState('failed'),
      );
    }, []);
    useEffect(() => {
      if (!areOfflineDataThere()) open();
    }, [open]);

    if (state === 'there') return <Screen {...props} />;
    return <AwaitedScreen {...props} onRetry={state === 'failed' ? open : undefined} />;
  };
}
