/*
 * Draws one application as a card: the stamp of its status, the avatar and name of the kid, its
 * class and dates, and the decisions below for users who have canApply. A press on the card opens
 * the application itself. The item must already carry applyCategoryType, which ApplySnaps adds to
 * each row; recordId is only passed on to the footer.
 */
import { StyleSheet, View } from 'react-native';
import { ApplyCategoryType, ApplySnapType } from '@/common/constant';
import { dateFormat } from '@/common/dates';
import { Icon } from '@/components/Icon';
import { KidAvatar } from '@/components/KidAvatar';
import { ListItem } from '@/components/ListItem';
import { LabelledText, Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { useNavigation } from '@/core/navigation';
import { i18nKeys, useTranslate } from '@/i18n';
import { KidNameAndFuriGanaCell } from '../../../components/KidNameAndFuriGanaCell';
import { useApplyPermission } from '../../../queries';
import {
  APPLY_SNAP_INCLUDE_MONTH_BG_COLOR,
  ApplySnapTypeMapper,
  SnapStatusMapper,
} from '../../../statuses';
import type { ApplySnapRow } from '../../../types';
import { FooterElement } from './FooterElement';

interface RowProps {
  item: ApplySnapRow;
}

/** The stamp of the decision, which hangs from the upper edge of the card. */
function HeaderElement({ item }: RowProps) {
  const translate = useTranslate();
  // Guards the lookup: for a status without an entry the destructuring below would throw.
  if (!(item.snapStatus in SnapStatusMapper)) return null;
  const { iconName, stampColor, text } = SnapStatusMapper[item.snapStatus];
  return (
    <View style={styles.window}>
      <Icon
        accessibilityLabel={translate(text)}
        color={stampColor}
        name={iconName}
        size={50}
        style={styles.stamp}
      />
    </View>
  );
}

/**
 * Null, undefined and the empty string all give an empty value, so dateFormat is called only with
 * a real text. A time at half past three on the ninth of April reads 04/09 15:30.
 */
const formatTime = (time?: string | null) => (time ? dateFormat(time, 'MM/dd HH:mm') : '');

/** Where the kid belongs, and when its parents applied and were told the result. */
const SubtitleElement = ({ item }: RowProps) => (
  <View style={styles.lines}>
    {!!item.className && <Text>{item.className}</Text>}
    {item.applyCategoryType === ApplyCategoryType.ExtendDaycare && (
      <LabelledText
        label={i18nKeys.APPLY_MANAGEMENT_DIVISION}
        value={ApplySnapTypeMapper[item.snapType]?.name}
      />
    )}
    <LabelledText label={i18nKeys.APPLY_MANAGEMENT_APPLY_DATE} value={formatTime(item.createdAt)} />
    <LabelledText
      label={i18nKeys.APPLY_MANAGEMENT_RETURN_DATE}
      value={formatTime(item.publicDate)}
    />
  </View>
);

/** The application of one kid. */
export function SnapItem({ item, recordId }: RowProps & { recordId: number }) {
  const navigation = useNavigation();
  const { canApply } = useApplyPermission();
  // The avatar and the gender can be null here and are turned into undefined for KidAvatar.
  const { kidName, kidFuriGana, kidGender, kidAvatar } = item;
  // The background is tinted for all types but DaySnap, so a DayAndMonthlySnap has it as well.
  // Without canApply the footer is false and the card shows no decisions.
  return (
    <ListItem
      // The list reuses its rows: each application has its own decisions.
      footerElement={canApply && <FooterElement key={item.id} item={item} recordId={recordId} />}
      headerElement={<HeaderElement item={item} />}
      item={item}
      itemWrapperStyle={item.snapType !== ApplySnapType.DaySnap && styles.monthly}
      leftElement={
        <KidAvatar avatar={kidAvatar ?? undefined} gender={kidGender ?? undefined} size={40} />
      }
      onPress={({ id, isDaySnap }) => navigation.navigate('applySnap', { id, isDaySnap })}
      rightElement={<Icon color={colors.icon.primary} name="zt-details" size={24} />}
      subtitleElement={<SubtitleElement item={item} />}
      titleElement={
        <KidNameAndFuriGanaCell
          furiGana={kidFuriGana}
          name={kidName}
          nameStyle={styles.name}
          style={styles.title}
        />
      }
    />
  );
}

/**
 * The window clips at a height of 40 while the stamp of 50 starts 10 above it, so the lower 40 are
 * seen. With pointerEvents set to none, a press on the stamp reaches the card below.
 */
const styles = StyleSheet.create({
  monthly: { backgroundColor: APPLY_SNAP_INCLUDE_MONTH_BG_COLOR },
  window: {
    position: 'absolute',
    top: 0,
    right: 50,
    width: 50,
    height: 40,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  stamp: { marginTop: -10 },
  // The stamp hangs there.
  title: { paddingRight: 50 },
  name: { fontSize: font.size.l, fontWeight: font.weight.bold },
  lines: { gap: 3 },
});
