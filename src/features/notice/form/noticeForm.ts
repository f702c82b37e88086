import { getDateStart } from '@/common/dates';
import { getNewValue, type NewValue } from '@/common/getNewValue';
import {
  type MultipleSelectedCoc,
  toMultipleSelectedCoc,
} from '@/components/selectors/ClassSelector';
import { createReducer } from '@/core/hooks';
import type { AttachmentRecord } from '@/features/attachments';
import {
  type NoticeContentBlock,
  NoticeEmailRange,
  NoticeImportance,
  NoticeReceiveType,
  type NoticeRecord,
  type NoticeStatus,
} from '../types';

interface Named {
  id: number;
  name: string;
}

/** What the teacher has entered. */
export interface NoticeModel {
  /** Says which of the two choices below it counts; the other one is kept. */
  receiveType: NoticeReceiveType;
  cocs?: MultipleSelectedCoc;
  kids?: Named[];
  importance: NoticeImportance;
  labelIds: number[];
  rangeType: NoticeEmailRange;
  title: string;
  contentList: NoticeContentBlock[];
  isAuto: boolean;
  sendTime: Date;
  /** Of the stored notice; a new one has none. */
  status?: NoticeStatus;
  attachments: AttachmentRecord[];
}

interface NoticeFormState {
  noticeModel: NoticeModel;
  isChanged: boolean;
}

export const createNoticeForm = (today: Date): NoticeFormState => ({
  isChanged: false,
  noticeModel: {
    receiveType: NoticeReceiveType.Class,
    importance: NoticeImportance.Normal,
    labelIds: [],
    rangeType: NoticeEmailRange.Need,
    title: '',
    contentList: [{ type: 'text', content: '' }],
    isAuto: false,
    sendTime: today,
    attachments: [],
  },
});

const noticeAction = {
  initNoticeDetail({ noticeModel }: NoticeFormState, notice: NoticeRecord) {
    const { receiveType, importance, rangeType, title, isAuto, status, sendTime } = notice;
    Object.assign(noticeModel, { receiveType, importance, rangeType, title, isAuto, status });
    noticeModel.contentList = notice.contentList ?? [];
    noticeModel.attachments = notice.attachments ?? [];
    noticeModel.labelIds = notice.labelIds ?? [];
    noticeModel.sendTime = isAuto && sendTime ? new Date(sendTime) : getDateStart(new Date());
    if (receiveType === NoticeReceiveType.Class) {
      noticeModel.cocs = toMultipleSelectedCoc(notice.receiverClass);
    } else {
      noticeModel.kids = notice.receiverStudent.map(({ kidId, kidName }) => {
        return { id: kidId, name: kidName };
      });
    }
  },
  setReceiveType({ noticeModel }: NoticeFormState, receiveType: NoticeReceiveType) {
    noticeModel.receiveType = receiveType;
  },
  setCocs({ noticeModel }: NoticeFormState, cocs: MultipleSelectedCoc) {
    noticeModel.cocs = cocs;
  },
  setKids({ noticeModel }: NoticeFormState, kids: Named[]) {
    noticeModel.kids = kids;
  },
  setImportance({ noticeModel }: NoticeFormState, importance: NoticeImportance) {
    noticeModel.importance = importance;
  },
  setLabelIds({ noticeModel }: NoticeFormState, labelIds: number[]) {
    noticeModel.labelIds = labelIds;
  },
  setEmailRange({ noticeModel }: NoticeFormState, rangeType: NoticeEmailRange) {
    noticeModel.rangeType = rangeType;
  },
  setTitle({ noticeModel }: NoticeFormState, title: string) {
    noticeModel.title = title;
  },
  setContentList({ noticeModel }: NoticeFormState, list: NewValue<NoticeContentBlock[]>) {
    noticeModel.contentList = getNewValue(noticeModel.contentList, list);
  },
  setIsSendBySchedule({ noticeModel }: NoticeFormState, isAuto: boolean) {
    noticeModel.isAuto = isAuto;
  },
  setScheduleDateTime({ noticeModel }: NoticeFormState, sendTime: Date) {
    noticeModel.sendTime = sendTime;
  },
  setAttachments({ noticeModel }: NoticeFormState, list: NewValue<AttachmentRecord[]>) {
    noticeModel.attachments = getNewValue(noticeModel.attachments, list);
  },
};

const reduce = createReducer(noticeAction);

/** A late answer must not take away what somebody is writing: it fills the form only before that. */
export function reducer(state: NoticeFormState, action: Parameters<typeof reduce>[1]) {
  if (action.type !== 'initNoticeDetail') return { ...reduce(state, action), isChanged: true };
  return state.isChanged ? state : reduce(state, action);
}
