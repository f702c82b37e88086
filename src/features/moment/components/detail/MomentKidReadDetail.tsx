/*
 * Shows who has read a moment as one list: a bar with the read and unread shares on top, then a
 * row with avatar, name, code and badge for each kid. An optional header goes into the list's own
 * header, above the bar, so it scrolls with the rows. Bar and badges share the same two colours,
 * but the bar works from the moment's counters while a badge looks at its kid's readAt.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { KidAvatar } from '@/components/KidAvatar';
import { keyExtractor, List } from '@/components/List';
import { ListItem } from '@/components/ListItem';
import { RatioBar } from '@/components/RatioBar';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { i18nKeys } from '@/i18n';
import { MOMENT_COLOR } from '../../constants';
import type { MomentReceiverKid, MomentRecord } from '../../types';

interface MomentReadRatioBarProps extends Pick<
  MomentRecord,
  'receiverReadCount' | 'receiverTotalCount'
> {
  style?: StyleProp<ViewStyle>;
}

/**
 * Splits the total in two: with 30 receivers of whom 12 have read, the segments get 12 and 18. The
 * unread part is a subtraction, so the read count must not exceed the total.
 */
export const MomentReadRatioBar = ({
  receiverReadCount,
  receiverTotalCount,
  style,
}: MomentReadRatioBarProps) => (
  <RatioBar
    containerStyle={style}
    segments={[
      { ratio: receiverReadCount, explain: i18nKeys.MOMENT_READ, color: MOMENT_COLOR.READ },
      {
        ratio: receiverTotalCount - receiverReadCount,
        explain: i18nKeys.MOMENT_UNREAD,
        color: MOMENT_COLOR.UNREAD,
      },
    ]}
    unit={i18nKeys.QK_STATISTICS_PERSON}
  />
);

/**
 * Takes the kid's own fields as props; ListItem is handed the component, not a finished element.
 */
const TitleElement = ({ name }: MomentReceiverKid) => (
  <Text numberOfLines={1} variant="title">
    {name}
  </Text>
);

/**
 * Any readAt that is set counts as read, null or an empty one as unread. Colour and wording hang
 * on the same test, so they change together.
 */
const RightElement = ({ readAt }: MomentReceiverKid) => (
  <Text
    style={[styles.badge, { backgroundColor: readAt ? MOMENT_COLOR.READ : MOMENT_COLOR.UNREAD }]}
  >
    {readAt ? i18nKeys.MOMENT_READ : i18nKeys.MOMENT_UNREAD}
  </Text>
);

interface MomentKidReadDetailProps {
  /**
   * Its counters reach the bar through a spread, its kids4Sending become the rows.
   */
  moment: MomentRecord;
  /** Stands above the rows. */
  header?: ReactElement;
}

/** Whose guardians have seen the moment. */
export const MomentKidReadDetail = ({ moment, header }: MomentKidReadDetailProps) => (
  <List
    contentContainerStyle={styles.list}
    data={moment.kids4Sending}
    keyExtractor={({ id }, index) => keyExtractor(index, id)}
    ListHeaderComponent={
      <>
        {header}
        <MomentReadRatioBar {...moment} style={styles.ratio} />
      </>
    }
    renderItem={({ item: kid }) => (
      <View style={styles.row}>
        <ListItem
          item={kid}
          itemWrapperStyle={styles.card}
          leftElement={<KidAvatar avatar={kid.avatar} gender={kid.gender ?? undefined} />}
          leftElementStyle="center"
          rightElement={RightElement}
          subTitleStyle={styles.code}
          subtitleElement={kid.code}
          titleElement={TitleElement}
        />
      </View>
    )}
  />
);

const styles = StyleSheet.create({
  list: { paddingBottom: 12 },
  ratio: { margin: 16 },
  row: { paddingHorizontal: 16 },
  card: { marginBottom: 8 },
  code: { color: colors.text.third },
  badge: {
    minWidth: 48,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 12,
    overflow: 'hidden',
    color: colors.text.inverse,
    fontSize: font.size.s,
    fontWeight: font.weight.bold,
    textAlign: 'center',
  },
});
