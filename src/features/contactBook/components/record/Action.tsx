import { useEffect, useEffectEvent } from 'react';
import {
  ContactBookRecordTeacherStatus,
  ContactBookRecordType,
} from '@/common/constant/contactBook';
import { getLocalDay } from '@/common/dates';
import { HeaderOperation } from '@/components/Dropdown';
import { colors } from '@/components/tokens';
import { useNavigation } from '@/core/navigation';
import { i18nKeys } from '@/i18n';
import { getContactBookDetail } from '../../api';
import { useContactBookPublishOrCancel, useContactBookRemove } from '../../mutations';
import { getContactBookTeacherStatus } from '../../rules/dayList';
import type { ContactBookKid, ContactBookRecord } from '../../types';

interface ActionProps {
  type: ContactBookRecordType;
  kid: ContactBookKid;
  record: ContactBookRecord;
  /** Called whenever an operation begins or ends. */
  onLoadingChange: (isLoading: boolean) => void;
}

/** What can be done with a record of the teachers; that of the parents is only read. */
export const Action = (props: ActionProps) =>
  props.type === ContactBookRecordType.Teacher ? <TeacherAction {...props} /> : null;

function TeacherAction({ kid, record, onLoadingChange }: ActionProps) {
  const navigation = useNavigation();
  const { publishOrCancel, processing } = useContactBookPublishOrCancel();
  const { remove, removing } = useContactBookRemove();
  const isLoading = processing || removing;
  const report = useEffectEvent(onLoadingChange);
  useEffect(() => report(isLoading), [isLoading]);

  const isPublished =
    getContactBookTeacherStatus(record) === ContactBookRecordTeacherStatus.Published;
  const { recordId, date: day } = record;
  if (!recordId) return null;
  return (
    <HeaderOperation
      config={[
        {
          value: 'edit',
          label: i18nKeys.CONTACT_BOOK_EDIT,
          onPress: () => navigation.navigate('contactBookUpsert', { action: 'edit', kid, record }),
        },
        {
          value: 'publishOrCancel',
          label: isPublished
            ? i18nKeys.CONTACT_BOOK_BTN_CANCEL_PUBLISH
            : i18nKeys.CONTACT_BOOK_BTN_PUBLISH,
          onPress: () =>
            publishOrCancel({
              records: [record],
              isPublic: !isPublished,
              kidNames: [kid.name],
              day,
              read: async () => (await getContactBookDetail(kid.id, getLocalDay(day)))?.records,
            }),
        },
        {
          value: 'delete',
          label: i18nKeys.QK_DELETE,
          textStyle: { color: colors.text.delete },
          onPress: () => remove({ recordId, kidName: kid.name, day }),
        },
      ]}
      isLoading={isLoading}
    />
  );
}
