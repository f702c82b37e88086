import { badgeSlice, store } from '@/core/store';
import type { FcmExtras } from './fcmExtras';

interface Refresh {
  home: () => void;
  task: () => void;
}

/** Raises the badge at once; the server's counts then take the place of the guess. */
export function applyBadgeIncrement({ category, tag }: FcmExtras, refresh: Refresh): void {
  const { home, task, chat } = store.getState().badge;
  const { setHome, setTeacherApplyManage, setTask, setChat } = badgeSlice.actions;
  switch (category) {
    case 'daily':
      store.dispatch(
        setHome({
          ...home,
          leave: home.leave + (tag === 'leave' ? 1 : 0),
          comment: home.comment + (tag === 'comment' ? 1 : 0),
        }),
      );
      refresh.home();
      break;
    case 'task':
      store.dispatch(setTask(task + 1));
      refresh.task();
      break;
    case 'teacherAdmit':
      store.dispatch(setTeacherApplyManage(home.teacherApplyManage + 1));
      refresh.home();
      break;
    case 'chat':
      store.dispatch(setChat(chat + 1));
      break;
    default:
  }
}
