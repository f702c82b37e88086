import { StyleSheet, View } from 'react-native';
import { KidAvatar } from '@/components/KidAvatar';
import { Text } from '@/components/Text';
import type { KidRecord } from '@/core/records/kids';
import { RowWrapper } from './RowWrapper';

/** Whose record it is; begins the first card. */
export const KidInfo = ({ kid }: { kid?: KidRecord }) => (
  <RowWrapper isBelow>
    <View style={styles.kid}>
      <KidAvatar avatar={kid?.avatar} gender={kid?.gender ?? 0} size={50} />
      <View style={styles.names}>
        <Text variant="title">{kid?.name}</Text>
        <Text variant="note">{kid?.kidJP?.furiGana ?? ''}</Text>
      </View>
    </View>
  </RowWrapper>
);

const styles = StyleSheet.create({
  kid: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  names: { flex: 1, gap: 2 },
});
