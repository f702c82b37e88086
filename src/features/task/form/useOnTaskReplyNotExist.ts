import { useAlert } from '@/components/alerts';
import { useNavigation } from '@/core/navigation';
import { useQueryClient } from '@/core/query';
import { i18nKeys } from '@/i18n';
import { changeLists } from '../cache';

/** What happens when the reply under edit has been deleted meanwhile. */
export function useOnTaskReplyNotExist(taskId: string, replyId?: string) {
  const alert = useAlert();
  const client = useQueryClient();
  const navigation = useNavigation();
  return () => {
    if (!replyId) return;
    changeLists(client, ({ list }) => {
      const task = list.find(({ _id }) => _id === taskId);
      if (task) task.Replies = task.Replies.filter(({ _id }) => _id !== replyId);
    });
    alert({
      message: i18nKeys.QK_DATA_NOT_EXIST,
      buttons: [{ text: i18nKeys.QK_OK, onPress: navigation.goBack }],
    });
  };
}
