import { useEffect, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { WebViewProps } from './types';

export type * from './types';

/** A frame has no viewport of its own: it is drawn as much smaller as a phone would draw the page. */
const scaleOf = (viewport: string) => Number(/initial-scale=([\d.]+)/.exec(viewport)?.[1] ?? 1);

export function WebView({ ref, page, viewport, onMessage, onLoadStart, onLoad, style }: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const scale = scaleOf(viewport);
  useImperativeHandle(
    ref,
    () => ({ post: (text) => frame.current?.contentWindow?.postMessage(text, location.origin) }),
    [],
  );

  const receive = useRef(onMessage);
  useLayoutEffect(() => {
    receive.current = onMessage;
  });
  useEffect(() => {
    const listen = ({ source, data }: MessageEvent) => {
      if (source === frame.current?.contentWindow && typeof data === 'string') receive.current(data);
    };
    addEventListener('message', listen);
    return () => removeEventListener('message', listen);
  }, []);
  // The frame does not tell when it begins to load.
  useLayoutEffect(() => onLoadStart?.(), [page]); // eslint-disable-line react-hooks/exhaustive-deps

  return (
    <View style={[styles.area, style]}>
      <iframe
        ref={frame}
        src={page}
        title="Thermostat"
        onLoad={onLoad}
        style={{
          width: `${100 / scale}%`,
          height: `${100 / scale}%`,
          flexShrink: 0,
          border: 0,
          transform: `scale(${scale})`,
          transformOrigin: '0 0',
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ area: { flex: 1, overflow: 'hidden' } });
