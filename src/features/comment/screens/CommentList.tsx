import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { clamp } from '@/common/numbers';
import { EmptyListLegacy } from '@/components/EmptyList';
import { HeaderTitle } from '@/components/HeaderTitle';
import { usePreload } from '@/components/lazyScreen';
import { CardList, type CardListHandle, keyExtractor } from '@/components/List';
import { SafeAreaView } from '@/components/SafeAreaView';
import { ScreenHeader } from '@/components/ScreenHeader';
import {
  buildCocBadge,
  type SelectedCoc,
  SingleClassSelector,
  type SingleClassSelectorHandle,
} from '@/components/selectors/ClassSelector';
import { colors } from '@/components/tokens';
import { useOrientationChange } from '@/core/hooks';
import { useNotificationReceived } from '@/core/push';
import { useHomeUnhandledDataCountQuery } from '@/core/unread';
import { i18nKeys } from '@/i18n';
import { CommentListItem } from '../components/card/CommentListItem';
import { TopicDropdown } from '../components/TopicDropdown';
import { useCommentList, useTopics } from '../queries';
import { CommentDetail } from '../routes';
import { useCommentGuide } from '../useCommentGuide';

/** The topic beside it may be long, and gets the rest. */
const TITLE_WIDTH = 180;

/** What parents have written. */
export function CommentList() {
  const selector = useRef<SingleClassSelectorHandle>(null);
  const list = useRef<CardListHandle>(null);
  const [topic, setTopic] = useState<string>();
  const [selectedCoc, setSelectedCoc] = useState<SelectedCoc>();
  const { TourGuideZone, start } = useCommentGuide();
  const { cocCount, refetch: refetchCounts } = useHomeUnhandledDataCountQuery();
  const topics = useTopics();
  const { width } = useOrientationChange();
  const sideWidth = clamp((width - TITLE_WIDTH) / 2, 0, 200);
  const { comments, refresh: refetch, loadMore, ...query } = useCommentList(topic, selectedCoc);

  function refresh() {
    void refetchCounts();
    refetch();
  }
  useNotificationReceived(({ category, tag }) => {
    if (category === 'daily' && tag === 'comment') refresh();
  });
  usePreload(CommentDetail);

  return (
    <SafeAreaView style={styles.screen}>
      <ScreenHeader
        centerComponent={
          <HeaderTitle
            count={cocCount?.all.commentCount}
            onGuidePress={start}
            onPress={() => selector.current?.show()}
            title={i18nKeys.QK_COMMENT}
          />
        }
        rightComponent={
          <TourGuideZone id="filter">
            <TopicDropdown maxWidth={sideWidth} onOk={setTopic} topics={topics} />
          </TourGuideZone>
        }
        sideWidth={sideWidth}
      />
      <TourGuideZone id="class">
        <SingleClassSelector
          ref={selector}
          cocBadge={buildCocBadge('commentCount', cocCount)}
          onOk={setSelectedCoc}
        />
      </TourGuideZone>
      <CardList
        ref={list}
        ListEmptyComponent={
          <TourGuideZone id="content">
            <EmptyListLegacy />
          </TourGuideZone>
        }
        contentContainerStyle={styles.rows}
        data={comments}
        keyExtractor={({ id }, index) => keyExtractor(index, id)}
        onEndReachedThreshold={0.4}
        query={{ ...query, refetch: refresh, fetchNextPage: loadMore }}
        renderItem={({ item, index }) => (
          <TourGuideZone active={index === 0} id="content" listRef={list} style={styles.card}>
            <CommentListItem comment={item} />
          </TourGuideZone>
        )}
      />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colors.background.secondary },
  rows: { paddingTop: 12 },
  card: { flexGrow: 1 },
});
