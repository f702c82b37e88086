import { StyleSheet, View } from 'react-native';
import { toDate } from '@/common/dates/dateLike';
import { kid as drawings } from '@/components/drawings/kid';
import { Icon } from '@/components/Icon';
import { KidAvatar } from '@/components/KidAvatar';
import { ListItem } from '@/components/ListItem';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { useToday } from '@/core/hooks';
import type { KidListRow } from '@/core/records/kids';
import { formatKidCode } from '@/core/texts';
import { i18nKeys, useTranslate } from '@/i18n';

interface RenderListItemProps {
  item: KidListRow;
  /** The list mixes classes, so each row names its own. */
  isSelectedClassAll: boolean;
  hideInfZt: boolean;
  onItemPress: (kid: KidListRow) => void;
}

export const RenderListItem = ({
  item,
  isSelectedClassAll,
  hideInfZt,
  onItemPress,
}: RenderListItemProps) => (
  <ListItem
    hasOpacity
    item={item}
    leftElement={<KidAvatar avatar={item.avatar} gender={item.gender ?? undefined} size={40} />}
    leftElementStyle="center"
    onPress={onItemPress}
    rightElement={<Icon color={colors.icon.secondary} name="zt-details" size={font.size.l} />}
    subtitleElement={<ListSubTitleItem isSelectedClassAll={isSelectedClassAll} kid={item} />}
    titleElement={<ListTitleItem hideInfZt={hideInfZt} kid={item} />}
  />
);

/** The name, with a cake in the month of the birthday. */
function ListTitleItem({
  kid: { name, birthday },
  hideInfZt,
}: {
  kid: KidListRow;
  hideInfZt: boolean;
}) {
  const translate = useTranslate();
  const month = useToday().getMonth();
  const hasBirthday = !hideInfZt && !!birthday && toDate(birthday).getMonth() === month;
  return (
    <View style={styles.line}>
      <Text numberOfLines={1} style={styles.name} variant="title">
        {name}
      </Text>
      {hasBirthday && (
        <drawings.cake accessibilityLabel={translate(i18nKeys.QK_BIRTHDAY)} style={styles.cake} />
      )}
    </View>
  );
}

/** The reading, then the place and the number there. */
function ListSubTitleItem({
  kid,
  isSelectedClassAll,
}: {
  kid: KidListRow;
  isSelectedClassAll: boolean;
}) {
  const place = [kid.gradeName || kid.courseTypeName, kid.className || kid.clubName];
  const code = formatKidCode(kid.code, isSelectedClassAll);
  const lines = [kid.furiGana, isSelectedClassAll ? place.filter(Boolean).join(' ') + code : code];
  return lines.map(
    (line, index) =>
      !!line && (
        <Text key={index} numberOfLines={1} style={styles.detail} variant="note">
          {line}
        </Text>
      ),
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1 },
  cake: { flexShrink: 0 },
  detail: { lineHeight: font.size.s * 1.6 },
});
