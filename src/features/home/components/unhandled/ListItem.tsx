import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { colors, font, shadow } from '@/components/tokens';
import type { CocCountEntry } from '@/core/unread';
import { UnprocCount } from './UnprocCount';

/** What waits in one class or club. */
export function ListItem({ cocType, id, name, leaveCount, commentCount }: CocCountEntry) {
  const hasLeave = leaveCount > 0;
  return (
    <View style={styles.card}>
      <Text style={styles.name}>{name}</Text>
      <View style={[styles.tiles, !hasLeave && styles.commentFirst]}>
        <UnprocCount
          cocId={id}
          cocType={cocType}
          count={leaveCount}
          type="leave"
          containerStyle={hasLeave ? styles.gapOnRight : styles.gapOnLeft}
        />
        <UnprocCount cocId={id} cocType={cocType} count={commentCount} type="comment" />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    borderRadius: 10,
    backgroundColor: colors.background.primary,
    ...shadow,
  },
  name: {
    marginHorizontal: 16,
    paddingVertical: 10,
    color: colors.ui.primary,
    fontWeight: font.weight.bold,
    textAlign: 'center',
  },
  tiles: {
    flexDirection: 'row',
    marginHorizontal: 16,
    marginBottom: 24,
    paddingTop: 14,
    paddingHorizontal: 2,
    borderTopWidth: 1,
    borderTopColor: colors.line.secondary,
  },
  commentFirst: { flexDirection: 'row-reverse' },
  gapOnRight: { marginRight: 10 },
  gapOnLeft: { marginLeft: 10 },
});
