import { Pressable, StyleSheet, View } from 'react-native';
import { keyExtractor, List } from '@/components/List';
import { Text } from '@/components/Text';
import { colors, font, Layout, shadow } from '@/components/tokens';
import { useOrientationChange } from '@/core/hooks';
import { useNavigation } from '@/core/navigation';
import { mergeStyleSheet, PunchLargeFontSize, useResponsiveStyles } from '@/features/station';
import { i18nKeys } from '@/i18n';
import { usePunchKids } from '../../queries';
import type { PunchKid, PunchKidSearchRequest } from '../../types';

interface PunchManualKidsProps {
  punchKidsBody: PunchKidSearchRequest;
  handleSound: () => void;
}

export function getColumnCount(width: number): number {
  if (width >= Layout.SUPER_LARGE_DEVICE_WIDTH) return 3;
  return width < 481 ? 1 : 2;
}

export function PunchManualKids({ punchKidsBody, handleSound }: PunchManualKidsProps) {
  const navigation = useNavigation();
  const { width } = useOrientationChange();
  const styles = useResponsiveStyles({ normal, large });
  const query = usePunchKids(punchKidsBody);
  const kids = query.data ?? [];
  const columnCount = getColumnCount(width);

  function open(kid: PunchKid) {
    navigation.navigate('punchAdd', { kid });
    handleSound();
  }
  return (
    <View style={styles.result}>
      <Text replacements={{ count: kids.length }} style={styles.count}>
        {query.data ? i18nKeys.PUNCH_SEARCH_RESULT : ' '}
      </Text>
      <List
        key={columnCount}
        contentContainerStyle={styles.list}
        data={kids}
        keyExtractor={({ id }, index) => keyExtractor(index, id)}
        numColumns={columnCount}
        query={query}
        renderItem={({ item }) => (
          <Pressable
            accessibilityRole="button"
            onPress={() => open(item)}
            style={({ pressed }) => [styles.kid, pressed && styles.pressed]}
          >
            <Text numberOfLines={1} style={styles.name}>
              {item.name}
            </Text>
            <Text numberOfLines={1} style={styles.className}>
              {item.classType === 0 ? '' : item.className}
            </Text>
          </Pressable>
        )}
      />
    </View>
  );
}

const normal = StyleSheet.create({
  result: { flex: 1 },
  count: { marginHorizontal: 16, marginVertical: 12, color: colors.text.primary },
  list: { paddingHorizontal: 11, paddingBottom: 24 },
  kid: {
    justifyContent: 'center',
    height: 68,
    marginHorizontal: 5,
    marginBottom: 10,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: colors.background.primary,
    ...shadow,
  },
  pressed: { backgroundColor: colors.background.blueItem },
  name: { color: colors.text.primary, fontSize: font.size.xl, fontWeight: font.weight.bold },
  className: {
    minHeight: font.size.m * 1.4,
    marginTop: 4,
    color: colors.text.third,
    fontSize: font.size.m,
  },
});
const large = mergeStyleSheet([
  normal,
  {
    // As high as the round buttons in the corner.
    count: { marginTop: 36, marginLeft: 5, fontSize: PunchLargeFontSize.l },
    list: { paddingLeft: 0, paddingRight: 19 },
    kid: { height: 84, paddingHorizontal: 20 },
    name: { fontSize: PunchLargeFontSize.xxl },
    className: { fontSize: PunchLargeFontSize.l },
  },
]);
