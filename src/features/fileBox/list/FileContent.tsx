/*
 * Renders the text lines of a file row: the name, the category if there is one, then the date and
 * size.
 */
import { StyleSheet, View } from 'react-native';
import { dateFormat } from '@/common/dates';
import { getHumanReadableSizeFromB } from '@/common/fileSizes';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { CategoryStatus } from '../category';
import type { FileBoxFile } from '../types';

export function FileContent({ file }: { file: FileBoxFile }) {
  // The category line depends on categoryId alone, not on its name. The double negation turns the
  // id into a boolean, so that an id of 0 hides the line and is not itself rendered as a bare
  // value outside a Text.
  const { name, categoryId, categoryName, categoryStatus, createDate, size } = file;
  return (
    <>
      <Text ellipsizeMode="middle" numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      {!!categoryId && (
        <View style={styles.line}>
          <CategoryStatus status={categoryStatus} />
          <Text numberOfLines={1} style={[styles.detail, styles.category]}>
            {categoryName}
          </Text>
        </View>
      )}
      <View style={styles.line}>
        <Text style={[styles.detail, styles.date]}>
          {dateFormat(createDate, 'yyyy/MM/dd HH:mm')}
        </Text>
        <Text style={styles.detail}>{getHumanReadableSizeFromB(size)}</Text>
      </View>
    </>
  );
}

/**
 * A long category name shrinks beside its status mark, and the date takes the free width, which
 * pushes the size to the right edge.
 */
const styles = StyleSheet.create({
  name: { fontSize: font.size.l },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  detail: { color: colors.text.third, fontSize: font.size.xs },
  category: { flexShrink: 1 },
  date: { flex: 1 },
});
