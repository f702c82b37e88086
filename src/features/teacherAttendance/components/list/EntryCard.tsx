import { StyleSheet } from 'react-native';
import { Icon } from '@/components/Icon';
import { ListItem } from '@/components/ListItem';
import { Text } from '@/components/Text';
import { font } from '@/components/tokens';
import { useNavigation } from '@/core/navigation';
import { useBuildCoreInfo } from '../../useBuildCoreInfo';
import type { AttendanceListRow } from '../../useEntries';
import { AdmitStamp } from '../AdmitStamp';
import { Cap } from './Cap';
import { Left } from './Left';
import { Subtitle } from './Subtitle';

/** An entry of the month, which leads to its application or to its day. */
export function EntryCard({ row }: { row: AttendanceListRow }) {
  const navigation = useNavigation();
  const describe = useBuildCoreInfo('list');
  const getTitle = useBuildCoreInfo('detail');
  const { day, data: entry } = row;
  const { name, color } = describe(entry);
  const apply = entry.type === 'apply' ? entry.data : undefined;

  function open() {
    if (!apply) return navigation.navigate('teacherWorkDay', { day });
    const title = getTitle(entry).name;
    navigation.navigate('teacherApplyDetail', { applyId: apply.teacherApplyId, title });
  }
  return (
    <ListItem
      capElement={<Cap {...row} />}
      hasOpacity
      headerElement={
        apply && (
          <AdmitStamp right={50} size={font.size.xxl * 2} status={apply.admitStatus} top={-11} />
        )
      }
      item={row}
      itemWrapperStyle={styles.card}
      leftElement={<Left applyType={apply?.teacherApplyType} color={color} dataType={entry.type} />}
      leftElementStyle="stretch"
      onPress={open}
      rightElement={<Icon name="zt-details" size={font.size.xxl} />}
      subtitleElement={<Subtitle {...entry} />}
      titleElement={
        <Text style={apply && styles.besideStamp} variant="title">
          {name}
        </Text>
      }
    />
  );
}

const styles = StyleSheet.create({
  card: { overflow: 'hidden' },
  besideStamp: { paddingRight: 46 },
});
