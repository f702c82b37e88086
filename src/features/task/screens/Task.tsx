import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Functionality } from '@/common/constant';
import { Dropdown } from '@/components/Dropdown';
import { HeaderTitle } from '@/components/HeaderTitle';
import { Loading } from '@/components/LoadState';
import { SafeAreaView } from '@/components/SafeAreaView';
import { HeaderIcon, ScreenHeader } from '@/components/ScreenHeader';
import { Text } from '@/components/Text';
import { colors } from '@/components/tokens';
import { useNavigation } from '@/core/navigation';
import { useNotificationReceived } from '@/core/push';
import { useContextQuery } from '@/core/teacher';
import { i18nKeys } from '@/i18n';
import { useInvalidateTaskListQueries } from '../cache';
import { MarkAllButton } from '../components/board/MarkAllButton';
import { TaskBoard } from '../components/board/TaskBoard';
import { TASK_STATUS_FILTERS, TASK_TABS, type TaskStatusFilter } from '../tabs';
import { TaskCreatorId_All } from '../types';
import { useTaskGuide } from '../useTaskGuide';

/** The board on which the staff hand each other their work. */
export function Task() {
  const navigation = useNavigation();
  const context = useContextQuery();
  const invalidateLists = useInvalidateTaskListQueries();
  const { TourGuideZone, start } = useTaskGuide();
  const [index, setIndex] = useState(0);
  const [fromId, setFromId] = useState<number>(TaskCreatorId_All);
  const [status, setStatus] = useState<TaskStatusFilter>(TASK_STATUS_FILTERS[0]);
  const currentTab = TASK_TABS[index]?.key ?? 'in';
  const isAllowed = context.data?.teacherFunctionalityIds.includes(Functionality['業務ボード']);

  useNotificationReceived(({ category }) => {
    if (category === 'task') invalidateLists();
  });

  return (
    <SafeAreaView isBottomTabScreen style={styles.screen}>
      <ScreenHeader
        centerComponent={<HeaderTitle onGuidePress={start} title={i18nKeys.QK_TASK} />}
        leftComponent={
          isAllowed && (
            <TourGuideZone id="taskSearch" style={styles.left}>
              <HeaderIcon
                accessibilityLabel={i18nKeys.QK_PLACEHOLDER_SEARCH_BY_KEYWORD}
                name="zt-search"
                onPress={() => navigation.navigate('taskSearch', { currentTab })}
              />
            </TourGuideZone>
          )
        }
        rightComponent={
          isAllowed &&
          currentTab === 'in' && (
            <View style={styles.right}>
              {!context.data?.institution.isGakuhi && (
                <TourGuideZone id="taskBatchAgree">
                  <MarkAllButton fromId={fromId} status={status} />
                </TourGuideZone>
              )}
              <TourGuideZone id="taskFilterStatus">
                <Dropdown
                  data={TASK_STATUS_FILTERS}
                  initSelected={status}
                  onItemPress={setStatus}
                  type="icon"
                />
              </TourGuideZone>
            </View>
          )
        }
      />
      {isAllowed && (
        <TaskBoard
          fromId={fromId}
          index={index}
          onFromChange={setFromId}
          onIndexChange={setIndex}
          status={status}
        />
      )}
      {!isAllowed && context.isFetching && <Loading />}
      {!isAllowed && !context.isFetching && (
        <Text style={styles.refusal}>{i18nKeys.TASK_NOT_ALLOW_CONTENT}</Text>
      )}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colors.background.secondary },
  left: { alignSelf: 'flex-start' },
  right: { flexDirection: 'row', alignItems: 'center' },
  refusal: { padding: 24, color: colors.text.secondary, textAlign: 'center' },
});
