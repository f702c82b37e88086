import { StyleSheet, View } from 'react-native';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import { EmptyListLegacy } from '@/components/EmptyList';
import { colors } from '@/components/tokens';
import { isTablet } from '@/core/appInfo';
import type { CocCount, CocCountEntry } from '@/core/unread';
import { homeGuideOrderOffset, useHomeGuide } from '../../useHomeGuide';
import { ListItem } from './ListItem';

/** The classes and clubs in which something waits that the teacher can open from Home. */
export function getUnhandledRows(
  cocCount: CocCount | undefined,
  homeMenuNames: readonly string[],
): CocCountEntry[] {
  if (!cocCount) return [];
  const hasLeave = homeMenuNames.includes('leave');
  const hasComment = homeMenuNames.includes('comment');
  const { all, classes, clubs, noClassClubGroup } = cocCount;
  const rows = [all, ...classes, ...clubs, noClassClubGroup]
    .map((row) => ({
      ...row,
      leaveCount: hasLeave ? row.leaveCount : 0,
      commentCount: hasComment ? row.commentCount : 0,
    }))
    .filter(({ leaveCount, commentCount }) => leaveCount || commentCount);
  // The sum of a single group would only repeat it.
  return rows.length > 2 ? rows : rows.slice(1);
}

interface DataListProps {
  itemList: CocCountEntry[];
  isLoading: boolean;
  /** Brings the first row on screen. */
  scrollToStart: () => void;
}

/** The classes and clubs in which something waits for a teacher. */
export function DataList({ itemList, isLoading, scrollToStart }: DataListProps) {
  const { TourGuideZone } = useHomeGuide();
  if (isLoading) {
    return (
      <View style={styles.loading}>
        <ActivityIndicator color={colors.ui.primary} size="large" />
      </View>
    );
  }
  const [first, ...others] = itemList.map((row) => (
    <ListItem key={`${row.cocType}_${row.id}`} {...row} />
  ));
  return (
    <View style={first && styles.list}>
      <TourGuideZone
        name="content"
        index={homeGuideOrderOffset.content}
        moveIntoView={scrollToStart}
      >
        {first ?? <EmptyListLegacy containerStyle={isTablet && styles.emptyOnTablet} type="kid" />}
      </TourGuideZone>
      {others}
    </View>
  );
}

const styles = StyleSheet.create({
  loading: { marginTop: 16, marginHorizontal: 30, marginBottom: 30 },
  // Between the cards, so that the guide points at the first one alone.
  list: { gap: 16, marginHorizontal: 16, marginBottom: 16 },
  emptyOnTablet: { marginTop: 30 },
});
