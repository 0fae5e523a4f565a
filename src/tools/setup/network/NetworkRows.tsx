import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/common/Icon';
import { ListRow } from '@/components/common/lists/ListRow';
import { Images } from '@/constants/images';
import { useTheme } from '@/theme';
import type { WifiScanEntry } from '../../local/thermostat';
import { SignalGlyph } from './SignalGlyph';

interface NetworkRowsProps {
  networks: readonly WifiScanEntry[];
  onPress: (network: WifiScanEntry) => void;
}

/** The networks as the thermostat lists them. */
export function NetworkRows({ networks, onPress }: NetworkRowsProps) {
  const { colors } = useTheme().theme;
  return networks.map((network, index) => (
    <ListRow
      key={index}
      // Two networks may have one name, and a hidden one has none.
      title={network.ap || 'hidden network'}
      // To the thermostat a join without a name means to give up.
      disabled={!network.ap}
      onPress={() => onPress(network)}
      opens
      trailing={
        <View style={styles.glyphs}>
          {network.secure && <Icon name={Images.featherIcon.lock} size={22} color={colors.icon.secondary} />}
          <SignalGlyph rssi={network.rssi} />
        </View>
      }
    />
  ));
}

const styles = StyleSheet.create({
  glyphs: { width: 54, flexDirection: 'row', justifyContent: 'flex-end', gap: 8 },
});
