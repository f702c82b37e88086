import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { useOnNetStateChange } from '@/core/query';
import { i18nKeys } from '@/i18n';

interface SharedLoaderProps {
  /** The map has found the bus. */
  mapReadied: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

const signal: number = require('~assets/img/bus/locationSignal.gif');

/** Whether the bus can be seen by the parents now. */
export function SharedLoader({ mapReadied, containerStyle }: SharedLoaderProps) {
  const [isConnected, setIsConnected] = useState(true);
  useOnNetStateChange((state) => setIsConnected(state.isConnected ?? true));
  const isShared = isConnected && mapReadied;
  const text = mapReadied ? i18nKeys.BUS_IN_SHARED_LOCATION : i18nKeys.BUS_IN_GETTING_LOCATION;
  return (
    <View role="status" style={[styles.row, containerStyle]}>
      <Text numberOfLines={1} style={[styles.text, !isConnected && styles.lost]}>
        {isConnected ? text : i18nKeys.BUS_IN_SHARED_NO_NETWORK}
      </Text>
      {isShared && <Image aria-hidden source={signal} style={styles.signal} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    flexShrink: 1,
    gap: 4,
    height: 40,
  },
  text: {
    flexShrink: 1,
    color: colors.text.primaryBlue,
    fontSize: font.size.l,
    lineHeight: 24,
    fontWeight: font.weight.bold,
  },
  lost: { color: colors.text.error },
  signal: { width: 20, height: 20 },
});
