import { useCallback, useEffect, useState, type ComponentType, type JSX } from 'react';
import { fetchQuietly } from '@/utils/fetchQuietly';

export type PropsOf<Component> =
  Component extends ComponentType<infer Props> ? Props & JSX.IntrinsicAttributes : never;

export interface Retry {
  /** Present once the code could not be fetched. */
  onRetry?: () => void;
}

/**
 * A component whose code is fetched quietly once the first screen stands. Another takes its place until then. Whoever
 * knows that it comes next calls its `fetch`.
 */
export function lazyComponent<Module, Name extends keyof Module>(
  load: () => Promise<Module>,
  name: Name,
  Meanwhile: ComponentType<PropsOf<Module[Name]> & Retry>,
): ComponentType<PropsOf<Module[Name]>> & { fetch: () => Promise<void> } {
  let Loaded: ComponentType<PropsOf<Module[Name]>> | undefined;
  const fetch = async () => {
    Loaded = (await load())[name] as typeof Loaded;
  };
  fetchQuietly(fetch);

  function LazyComponent(props: PropsOf<Module[Name]>) {
    const [state, setState] = useState<'loading' | 'loaded' | 'failed'>(Loaded ? 'loaded' : 'loading');
    const open = useCallback(() => {
      setState('loading');
      fetch().then(
        () => setState('loaded'),
        (failure: unknown) => {
          console.log('Code could not be loaded', failure);
          setState('failed');
        },
      );
    }, []);
    useEffect(() => {
      // It may also have come between the drawing and this moment, of which nothing else would tell.
      if (Loaded) setState('loaded');
      else open();
    }, [open]);

    if (Loaded) return <Loaded {...props} />;
    return <Meanwhile {...props} onRetry={state === 'failed' ? open : undefined} />;
  }
  return Object.assign(LazyComponent, { fetch });
}
