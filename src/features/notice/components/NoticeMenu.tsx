import { useState } from 'react';
import { useAlert, useConfirm } from '@/components/alerts';
import { HeaderOperation } from '@/components/Dropdown';
import { colors } from '@/components/tokens';
import { useNavigation } from '@/core/navigation';
import { i18nKeys } from '@/i18n';
import { useDeleteNotice } from '../mutations';
import { getPCRefusal, isUpsertByPC } from '../noticeState';
import { type NoticeRecord, NoticeStatus } from '../types';
import { useNoticeCtx } from '../useNoticeCtx';
import { NoticeDeleteConfirmModal } from './NoticeDeleteConfirmModal';

interface NoticeMenuProps {
  notice?: NoticeRecord;
  isFetching: boolean;
}

/** What can be done with a notice: until it is there, its entries wait. */
export function NoticeMenu({ notice, isFetching }: NoticeMenuProps) {
  const navigation = useNavigation();
  const alert = useAlert();
  const confirm = useConfirm(i18nKeys.QK_DELETE);
  const { teacherId, permissionCreate, permissionManage } = useNoticeCtx();
  const [isShowModal, setIsShowModal] = useState(false);
  const { mutate, isLoading: isDeleting } = useDeleteNotice();
  const deleteNotice = (record: NoticeRecord) =>
    mutate(record, { onSuccess: () => setIsShowModal(false) });

  const isSent = notice?.status === NoticeStatus.Sent;
  const isOwn = notice !== undefined && notice.sender.teacherId === teacherId;
  const mayManage = permissionManage || (permissionCreate && isOwn);

  /** Of an entry, which does nothing without a notice or while it is being deleted. */
  const withNotice = (act: (notice: NoticeRecord) => void) => () => {
    if (notice && !isDeleting) act(notice);
  };
  function edit(record: NoticeRecord) {
    if (isUpsertByPC(record)) alert({ title: i18nKeys.QK_EDIT, message: getPCRefusal(record) });
    else navigation.navigate('noticeUpsert', { noticeId: record.id });
  }
  function askToDelete(record: NoticeRecord) {
    if (isSent) setIsShowModal(true);
    else {
      confirm(
        () => deleteNotice(record),
        record.status === NoticeStatus.Draft
          ? i18nKeys.NOTICE_DELETE_DRAFT_CONFIRM
          : i18nKeys.NOTICE_DELETE_AUTO_CONFIRM,
      );
    }
  }

  return (
    <>
      <HeaderOperation
        config={[
          {
            label: i18nKeys.NOTICE_RECEIVE_DETAIL_TITLE,
            isHide: !isSent,
            onPress: withNotice((noticeDetail) =>
              navigation.navigate('noticeReceiveDetail', { noticeDetail }),
            ),
          },
          {
            label: i18nKeys.QK_EDIT,
            isHide: isSent || !mayManage,
            onPress: withNotice(edit),
          },
          {
            label: i18nKeys.QK_DELETE,
            isHide: !mayManage,
            onPress: withNotice(askToDelete),
            textStyle: styles.delete,
          },
        ]}
        isLoading={isFetching && !mayManage}
      />
      <NoticeDeleteConfirmModal
        isShowModal={isShowModal}
        loading={isDeleting}
        onOk={withNotice(deleteNotice)}
        setIsShowModal={setIsShowModal}
      />
    </>
  );
}

const styles = { delete: { color: colors.text.delete } };
