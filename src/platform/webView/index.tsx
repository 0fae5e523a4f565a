import { useImperativeHandle, useRef, useState } from 'react';
import { Platform } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';
import { postScript, viewportScript } from './scripts';
import type { WebViewProps } from './types';

export type * from './types';

/** Relative addresses lead into the iOS app's own files. */
const packagedFiles = Platform.OS === 'android' ? 'file:///android_asset' : '.';

/** Shows a packaged page, and nothing from elsewhere. */
export function WebView({ ref, page, viewport, onMessage, onLoadStart, onLoad, style }: WebViewProps) {
  const view = useRef<NativeWebView>(null);
  const [endedProcesses, setEndedProcesses] = useState(0);
  useImperativeHandle(ref, () => ({ post: (text) => view.current?.injectJavaScript(postScript(text)) }), []);
  return (
    <NativeWebView
      // Android cannot go on with a view whose process has ended.
      key={endedProcesses}
      ref={view}
      source={{ uri: `${packagedFiles}${page}` }}
      originWhitelist={['file://*']}
      injectedJavaScript={viewportScript(viewport)}
      onMessage={({ nativeEvent }) => onMessage(nativeEvent.data)}
      onLoadStart={onLoadStart}
      onLoad={onLoad}
      onContentProcessDidTerminate={() => view.current?.reload()}
      onRenderProcessGone={() => setEndedProcesses((count) => count + 1)}
      scrollEnabled={false}
      overScrollMode="never"
      textZoom={100}
      style={style}
    />
  );
}
