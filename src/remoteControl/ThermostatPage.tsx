import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/common/Text';
import { Spinner } from '@/components/common/waiting/Spinner';
import { WebView, type WebPage } from '@/platform/webView';
import { useThemeAwareObject, type Theme } from '@/theme';
import type { SaveChanges } from './changesInTurn';
import { PageLink } from './PageLink';
import type { PageProtocol, PageState } from './protocols';
import { useHeldChanges } from './useHeldChanges';

interface ThermostatPageProps extends PageState {
  protocol: PageProtocol;
  /** Under which changes are held when the screen is closed and opened again. */
  thermostatId?: string;
  /** Absent until it is known which one fits the thermostat. */
  page?: string;
  /** Fails, having said so, when the thermostat has not taken the changes. */
  updateDatamap: SaveChanges;
}

/** The thermostat's own screen: a packaged page that shows the datamap and changes it. */
export function ThermostatPage({
  protocol,
  thermostatId,
  page,
  dataMap,
  accessLevel,
  updateDatamap,
}: ThermostatPageProps) {
  const styles = useThemeAwareObject(createStyles);
  const view = useRef<WebPage>(null);
  const [link] = useState(() => new PageLink(protocol, (text) => view.current?.post(text)));
  const [isLoaded, setLoaded] = useState(false);
  const { shown, hold } = useHeldChanges(dataMap, thermostatId);
  useEffect(() => link.show({ dataMap: shown, accessLevel }), [link, shown, accessLevel]);
  useEffect(() => () => link.loadStarted(), [link]);

  return (
    <View style={styles.ground}>
      {page && (
        <WebView
          ref={view}
          page={page}
          viewport={protocol.viewport}
          onLoadStart={() => link.loadStarted()}
          onLoad={() => {
            link.loaded();
            setLoaded(true);
          }}
          onMessage={(text) => {
            const changes = link.receive(text);
            if (changes) hold(changes, updateDatamap(changes));
          }}
          style={styles.page}
        />
      )}
      {!isLoaded && (
        <View style={styles.loading}>
          <Spinner color={styles.loadingText.color} />
          <Text style={styles.loadingText}>Loading....</Text>
        </View>
      )}
    </View>
  );
}

const createStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    ground: { flex: 1, backgroundColor: colors.background.dark },
    page: { flex: 1, backgroundColor: colors.background.dark },
    loading: {
      ...StyleSheet.absoluteFill,
      alignItems: 'center',
      justifyContent: 'center',
      gap: 12,
      backgroundColor: colors.background.dark,
    },
    loadingText: { color: colors.text.light, fontSize: 15 },
  });
