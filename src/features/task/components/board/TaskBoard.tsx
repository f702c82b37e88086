import { usePreload } from '@/components/lazyScreen';
import { TabBarItem, TabView } from '@/components/TabView';
import { TaskDetail } from '../../routes';
import { TASK_TABS, type TaskStatusFilter } from '../../tabs';
import { useTaskGuide } from '../../useTaskGuide';
import { AddButton } from './AddButton';
import { FromSelector } from './FromSelector';
import { TaskFlatList } from './TaskFlatList';

interface TaskBoardProps {
  index: number;
  onIndexChange: (index: number) => void;
  fromId: number;
  onFromChange: (fromId: number) => void;
  status: TaskStatusFilter;
}

const routes = [...TASK_TABS];

/** What the teacher has received, sent and marked. */
export function TaskBoard({ index, onIndexChange, fromId, onFromChange, status }: TaskBoardProps) {
  const { TourGuideZone } = useTaskGuide();
  usePreload(TaskDetail);
  return (
    <>
      <TabView
        navigationState={{ index, routes }}
        onIndexChange={onIndexChange}
        renderScene={({ route: { key } }) => {
          const isFocus = TASK_TABS[index]?.key === key;
          if (key !== 'in') return <TaskFlatList currentTab={key} isFocus={isFocus} />;
          return (
            <>
              <FromSelector currentTab={key} onChange={onFromChange} selectedId={fromId} />
              <TaskFlatList currentTab={key} fromId={fromId} isFocus={isFocus} {...status.query} />
            </>
          );
        }}
        renderTabBarItem={({ key, ...item }) => (
          <TourGuideZone key={key} id={item.route.zone}>
            <TabBarItem {...item} />
          </TourGuideZone>
        )}
      />
      <AddButton />
    </>
  );
}
