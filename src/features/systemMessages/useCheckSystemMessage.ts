import { useEffect, useEffectEvent } from 'react';
import { getDateStr } from '@/common/dates';
import { useAlert } from '@/components/alerts';
import { getMessageTarget } from '@/core/counts';
import { useNavigation } from '@/core/navigation';
import { dailyTasksSlice, store } from '@/core/store';
import { i18nKeys } from '@/i18n';
import { getMessageForDailyCheck } from './api';

/** Once a day: reminds of messages of the service's operator that nobody has read yet. */
export function useCheckSystemMessage() {
  const alert = useAlert();
  const navigation = useNavigation();

  const check = useEffectEvent(async () => {
    const { dailytasks, auth } = store.getState();
    const today = getDateStr(new Date());
    if (dailytasks.checkSystemMessageFlag === today || !auth.institution) return;
    store.dispatch(dailyTasksSlice.actions.setCheckSystemMessageFlag(today));

    const { id, teacherId, teacherType } = auth.institution;
    const target = getMessageTarget(teacherType);
    const { sm, smsDetail } = await getMessageForDailyCheck(target, teacherId, id);
    if (sm.length === 0 || smsDetail.length > 0) return;
    alert({
      title: i18nKeys.SM_ALERT_TITLE,
      message: i18nKeys.SM_ALERT_CONTENT,
      buttons: [{ text: i18nKeys.QK_OK, onPress: () => navigation.navigate('sm') }],
    });
  });

  useEffect(() => {
    check().catch(() => {
      // Tomorrow reminds again.
    });
  }, []);
}
