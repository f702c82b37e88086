import { tabs } from '@/components/drawings/tabs';
import { useToday } from '@/core/hooks';

const SIZE = 34;

interface TabBarIconProps {
  routeName: string;
  focused: boolean;
}

function getDrawing({ routeName, focused }: TabBarIconProps, today: Date) {
  const { calendars } = tabs;
  const day = `_${today.getDate()}` as const;
  switch (routeName) {
    case 'home':
      return focused ? tabs.home_active : tabs.home;
    case 'calendar':
      return (focused ? calendars.active : calendars.inactive)[day];
    case 'chat':
      return focused ? tabs.chat_active : tabs.chat;
    case 'task':
      return focused ? tabs.task_active : tabs.task;
    case 'user':
      return focused ? tabs.user_active : tabs.user;
    default:
      return undefined;
  }
}

export const TabBarIcon = (props: TabBarIconProps) =>
  getDrawing(props, useToday())?.({ width: SIZE, height: SIZE });
