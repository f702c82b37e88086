import { useAlert } from '@/components/alerts';
import { useNavigation } from '@/core/navigation';
import { store } from '@/core/store';
import { getMessageTarget } from '@/core/unread';
import { i18nKeys } from '@/i18n';
import { getMessageForDailyCheck } from './api';
import { useDailyCheck } from './useDailyCheck';

/** Once a day: reminds of messages of the service's operator that nobody has read yet. */
export function useCheckSystemMessage() {
  const alert = useAlert();
  const navigation = useNavigation();
  useDailyCheck('checkSystemMessageFlag', async () => {
    const { institution } = store.getState().auth;
    if (!institution) return;
    const { id, teacherId, teacherType } = institution;
    const target = getMessageTarget(teacherType);
    const { sm, smsDetail } = await getMessageForDailyCheck(target, teacherId, id);
    if (sm.length === 0 || smsDetail.length > 0) return;
    alert({
      title: i18nKeys.SM_ALERT_TITLE,
      message: i18nKeys.SM_ALERT_CONTENT,
      buttons: [{ text: i18nKeys.QK_OK, onPress: () => navigation.navigate('sm') }],
    });
  });
}
