import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { menu } from '@/components/drawings/menu';
import { Text } from '@/components/Text';
import { colors, font, Layout } from '@/components/tokens';
import { useNavigation } from '@/core/navigation';
import { classesSlice, useDispatch } from '@/core/store';
import type { CocCountEntry } from '@/core/unread';
import { i18nKeys } from '@/i18n';

const kinds = {
  leave: {
    title: i18nKeys.HOME_UNPROC_ITEM_LEAVE,
    label: i18nKeys.HOME_UNPROC_LABEL_LEAVE,
    route: 'leaveUnconfirmed',
    backgroundColor: colors.background.orangeItem,
  },
  comment: {
    title: i18nKeys.HOME_UNPROC_ITEM_COMMENT,
    label: i18nKeys.HOME_UNPROC_LABEL_COMMENT,
    route: 'comment',
    backgroundColor: colors.background.blueItem,
  },
} as const;

/** Leaves room for the words on the narrowest phones. */
const PICTURE_SIZE = Layout.isSmallDevice ? 30 : 40;

interface UnprocCountProps {
  cocType: CocCountEntry['cocType'];
  cocId: number;
  type: keyof typeof kinds;
  count: number;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Opens what waits in one class; without anything it leaves its place empty. */
export function UnprocCount({ cocType, cocId, type, count, containerStyle }: UnprocCountProps) {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  if (count === 0) return <View style={[styles.tile, containerStyle]} />;

  const { title, label, route, backgroundColor } = kinds[type];
  const Picture = menu[type];
  const open = () => {
    const id = cocType === 'all' ? 0 : cocId;
    dispatch(classesSlice.actions.setSelected({ type: cocType, id }));
    navigation.navigate(route);
  };
  return (
    <Pressable
      accessibilityRole="button"
      onPress={open}
      style={({ pressed }) => [
        styles.tile,
        { backgroundColor },
        containerStyle,
        pressed && styles.pressed,
      ]}
    >
      <Picture width={PICTURE_SIZE} height={PICTURE_SIZE} />
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.label} space=" " suffix={String(count)}>
          {label}
        </Text>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  tile: { flex: 1, flexDirection: 'row', alignItems: 'center', padding: 10, borderRadius: 8 },
  pressed: { opacity: 0.6 },
  texts: { flexShrink: 1, justifyContent: 'center', paddingLeft: 7 },
  title: {
    marginBottom: 3,
    color: colors.text.third,
    fontSize: font.size.m,
    fontWeight: font.weight.bold,
  },
  label: { color: colors.text.third, fontSize: font.size.xxs },
});
