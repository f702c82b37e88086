/*
 * Lists the moments of one class selection, sent ones or drafts, as cards that open the detail at
 * a press. Both lists fetch through useMoments and hand the result to CardList; they differ in the
 * flag for drafts and in the cap above a card. Among sent moments the cap marks where a new day
 * begins, while each draft carries its own day and time.
 */
import { StyleSheet } from 'react-native';
import { uniqBy } from '@/common/collections';
import { getDateStr } from '@/common/dates';
import { keyExtractor } from '@/components/keyExtractor';
import { List } from '@/components/List';
import { ListItem } from '@/components/ListItem';
import type { SelectedCoc } from '@/components/selectors/ClassSelector';
import { column } from '@/components/tokens';
import { useNavigation } from '@/core/navigation';
import { useMoments } from '../../queries';
import type { MomentRecord } from '../../types';
import { CapElement } from './CapElement';
import { FooterContent, HeaderElement, MomentContent, ReadProgress } from './cardPieces';

interface MomentFlatListProps {
  selectedCoc: SelectedCoc;
}

/** The first moment of each day, above which the day stands. */
function getFirstOfDays(moments: readonly MomentRecord[]): ReadonlySet<string> {
  const days = moments.map(({ id, sendAt }) => ({ id, day: sendAt && getDateStr(sendAt) }));
  // Relies on uniqBy keeping the first entry of a day, so the order of the list decides: with a
  // and b on the 2nd and c on the 1st, the set holds a and c.
  return new Set(uniqBy(days, 'day').map(({ id }) => id));
}

export function SendedMomentFlatList({ selectedCoc }: MomentFlatListProps) {
  // The empty array stands in until there is data, because getFirstOfDays needs a list to map;
  // query, refresh and the rest pass through in list.
  const { moments = [], ...list } = useMoments(selectedCoc);
  // Worked out for the whole list at each render, so a card needs just a lookup by its id.
  const firstOfDays = getFirstOfDays(moments);
  return (
    <CardList
      {...list}
      getCap={({ id, sendAt }) => firstOfDays.has(id) && <CapElement createAt={sendAt ?? ''} />}
      moments={moments}
    />
  );
}

export function DraftMomentFlatList({ selectedCoc }: MomentFlatListProps) {
  return (
    <CardList
      {...useMoments(selectedCoc, true)}
      getCap={({ createAt }) => <CapElement createAt={createAt} showTime />}
    />
  );
}

interface CardListProps extends ReturnType<typeof useMoments> {
  /**
   * Gives what stands above the card, or false for nothing.
   */
  getCap: (moment: MomentRecord) => React.ReactNode;
}

/**
 * Sent and draft cards share this layout, but a draft has no read progress. The detail route gets
 * the id, not the moment. While nothing is awaited, refreshing is undefined rather than false, so
 * the prop counts as not given.
 */
function CardList({ moments, query, isWaiting, refresh, getCap }: CardListProps) {
  const navigation = useNavigation();
  return (
    <List
      contentContainerStyle={styles.rows}
      data={moments}
      keyExtractor={({ id }, index) => keyExtractor(index, id)}
      onRefresh={refresh}
      query={query}
      refreshing={isWaiting || undefined}
      renderItem={({ item: moment }) => (
        <ListItem
          capElement={getCap}
          hasOpacity
          item={moment}
          itemWrapperStyle={styles.card}
          onPress={({ id }) => navigation.navigate('momentDetail', { momentId: id })}
          subtitleElement={
            <>
              <MomentContent moment={moment} />
              <FooterContent moment={moment} />
            </>
          }
          titleElement={
            <>
              <HeaderElement moment={moment} />
              {!moment.isDraft && <ReadProgress moment={moment} />}
            </>
          }
        />
      )}
      style={column.page}
    />
  );
}

const styles = StyleSheet.create({
  rows: { paddingHorizontal: 16, paddingVertical: 12 },
  card: { paddingHorizontal: 15, paddingVertical: 12 },
});
