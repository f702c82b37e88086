/*
 * Builds the lists of sent moments and of drafts, each below a row for choosing a class.
 * WithClassRow keeps the chosen class and mounts the list once there is one; the list fetches with
 * it through useMoments and passes the result to Moments, which draws the cards. The two differ in
 * the cap: drafts show day and time on each card, sent moments the day above its first card.
 */
import { useState, type ComponentType, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { uniqBy } from '@/common/collections';
import { getDateStr } from '@/common/dates';
import { CardList, keyExtractor } from '@/components/List';
import { ListItem } from '@/components/ListItem';
import { type SelectedCoc, SingleClassSelector } from '@/components/selectors/ClassSelector';
import { useIsWide } from '@/components/useIsWide';
import { useNavigation } from '@/core/navigation';
import { useMoments } from '../../queries';
import type { MomentRecord } from '../../types';
import { CapElement, CapPlace } from './CapElement';
import { FooterContent, HeaderElement, MomentContent, ReadProgress } from './cardPieces';

interface OfClassProps {
  selectedCoc: SelectedCoc;
}

/** The first moment of each day, above which the day stands. */
function getFirstOfDays(moments: readonly MomentRecord[]): ReadonlySet<string> {
  // A moment without sendAt is dropped here, so it cannot become the first of a day.
  const days = moments.flatMap(({ id, sendAt }) => (sendAt ? { id, day: getDateStr(sendAt) } : []));
  // The first entry of a day stays, in list order: with a and b on the 2nd and c on the 1st, the
  // set holds a and c.
  return new Set(uniqBy(days, 'day').map(({ id }) => id));
}

function Sended({ selectedCoc }: OfClassProps) {
  const { moments = [], ...list } = useMoments(selectedCoc);
  const firstOfDays = getFirstOfDays(moments);
  const isWide = useIsWide();

  // Gives a day, an empty place or nothing. Cards pair up by index, 0 with 1 and 2 with 3, so card
  // 3 looks back to 2 and card 2 ahead to 3. A last card without a partner finds undefined and
  // gets no place.
  function getCap({ id, sendAt }: MomentRecord, index: number) {
    if (sendAt && firstOfDays.has(id)) return <CapElement createAt={sendAt} />;
    // Two cards side by side begin at one height, also when a day stands above one of them only.
    const neighbour = moments[index % 2 ? index - 1 : index + 1];
    // Only a wide screen has pairs to level, so elsewhere no gap is left.
    return isWide && neighbour && firstOfDays.has(neighbour.id) && <CapPlace />;
  }
  // Since getCap finds the neighbour by index, Moments must get this same array in the same order.
  return <Moments {...list} getCap={getCap} moments={moments} />;
}

function Drafts({ selectedCoc }: OfClassProps) {
  return (
    <Moments
      {...useMoments(selectedCoc, true)}
      getCap={({ createAt }) => <CapElement createAt={createAt} showTime />}
    />
  );
}

interface MomentsProps extends ReturnType<typeof useMoments> {
  /**
   * The index serves to find the card beside; drafts ignore it, as each of them has a cap.
   */
  getCap: (moment: MomentRecord, index: number) => ReactNode;
}

function Moments({ moments, query, isWaiting, refresh, getCap }: MomentsProps) {
  const navigation = useNavigation();
  return (
    <CardList
      contentContainerStyle={styles.rows}
      data={moments}
      keyExtractor={({ id }, index) => keyExtractor(index, id)}
      onRefresh={refresh}
      query={query}
      refreshing={isWaiting || undefined}
      renderItem={({ item: moment, index }) => (
        <ListItem
          capElement={getCap(moment, index)}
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
    />
  );
}

function WithClassRow({ List }: { List: ComponentType<OfClassProps> }) {
  // Undefined until a class is chosen. A later choice gives the mounted list a new selection
  // instead of mounting another list.
  const [selectedCoc, setSelectedCoc] = useState<SelectedCoc>();
  return (
    <>
      <SingleClassSelector onOk={setSelectedCoc} />
      {selectedCoc && <List selectedCoc={selectedCoc} />}
    </>
  );
}

/**
 * Sended is passed as a component from module level; one created during render would be a new type
 * each time and lose its state.
 */
export const SendedList = () => <WithClassRow List={Sended} />;
export const DraftList = () => <WithClassRow List={Drafts} />;

const styles = StyleSheet.create({
  rows: { paddingTop: 12 },
  card: { paddingHorizontal: 15, paddingVertical: 12 },
});
