import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { ListItem } from '@/components/ListItem';
import { colors, column } from '@/components/tokens';
import { useNavigation } from '@/core/navigation';
import type { ApplyDayRecord } from '../../types';
import { HeaderElement } from './HeaderElement';
import { TitleElement } from './TitleElement';

export function RecordItem({ record }: { record: ApplyDayRecord }) {
  const navigation = useNavigation();
  return (
    <View style={[column.page, styles.row]}>
      <ListItem
        headerElement={<HeaderElement record={record} />}
        item={record}
        itemContainerStyle={styles.content}
        itemWrapperStyle={styles.card}
        onPress={({ id: recordId }) => navigation.navigate('applyRecord', { recordId })}
        rightElement={<Icon color={colors.icon.primary} name="zt-details" size={24} />}
        titleElement={<TitleElement record={record} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: 12 },
  card: { paddingHorizontal: 0, paddingVertical: 0 },
  content: { paddingLeft: 18, paddingRight: 12, paddingVertical: 12 },
});
