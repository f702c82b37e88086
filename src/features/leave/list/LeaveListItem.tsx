import { StyleSheet, View } from 'react-native';
import { KidAvatar } from '@/components/KidAvatar';
import { ListItem } from '@/components/ListItem';
import { useNavigation } from '@/core/navigation';
import type { CocKid } from '@/core/records/classes';
import type { LeaveRecord } from '@/core/records/leave';
import { LeaveItemContent } from './LeaveItemContent';
import { LeaveItemTitle } from './LeaveItemTitle';
import { StatusButton } from './StatusButton';

interface LeaveListItemProps {
  item: LeaveRecord;
  /** Knows the kids' pictures. */
  kidMap: ReadonlyMap<number, CocKid>;
  isFetching: boolean;
}

export function LeaveListItem({ item, kidMap, isFetching }: LeaveListItemProps) {
  const navigation = useNavigation();
  const kid = kidMap.get(item.kidId);
  return (
    <View style={styles.fill}>
      <ListItem
        item={item}
        leftElement={<KidAvatar avatar={kid?.avatar} gender={kid?.gender ?? undefined} size={40} />}
        onPress={({ id: leaveId }) => navigation.navigate('leaveUpsert', { leaveId })}
        subtitleElement={<LeaveItemContent leave={item} />}
        titleElement={
          <View style={styles.title}>
            <LeaveItemTitle leave={item} />
          </View>
        }
      />
      {/* Beside the card's own button, not inside it. The list reuses its rows: each contact has its own. */}
      <View style={styles.status}>
        <StatusButton key={item.id} isFetching={isFetching} leave={item} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // As high as the card beside it.
  fill: { flexGrow: 1 },
  title: { paddingRight: 40 },
  status: { position: 'absolute', top: 4, right: 0 },
});
