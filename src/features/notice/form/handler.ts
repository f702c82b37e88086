import type { Dispatch } from 'react';
import { NoticeEmailRange, NoticeImportance } from '../types';
import type { reducer } from './noticeForm';

type Action = Parameters<typeof reducer>[1];
type PayloadOf<Type extends Action['type']> = NonNullable<
  Extract<Action, { type: Type }>['payload']
>;

/** What the controls of the form call. */
export const createHandler = (dispatch: Dispatch<Action>) => {
  const handleEmailRangeChanged = (payload: NoticeEmailRange) =>
    dispatch({ type: 'setEmailRange', payload });
  return {
    handleEmailRangeChanged,
    handleReceiveTypeChanged: (payload: PayloadOf<'setReceiveType'>) =>
      dispatch({ type: 'setReceiveType', payload }),
    handleClassSelectorChanged: (payload: PayloadOf<'setCocs'>) =>
      dispatch({ type: 'setCocs', payload }),
    handleKidSelectorChanged: (payload: PayloadOf<'setKids'>) =>
      dispatch({ type: 'setKids', payload }),
    /** What is urgent goes to everybody by mail, too. */
    handleImportanceChanged(payload: NoticeImportance) {
      dispatch({ type: 'setImportance', payload });
      const isUrgent = payload === NoticeImportance.Urgent;
      handleEmailRangeChanged(isUrgent ? NoticeEmailRange.All : NoticeEmailRange.Need);
    },
    handleLabelIdsChanged: (payload: PayloadOf<'setLabelIds'>) =>
      dispatch({ type: 'setLabelIds', payload }),
    handleTitleChange: (payload: string) => dispatch({ type: 'setTitle', payload }),
    handleContentListChange: (payload: PayloadOf<'setContentList'>) =>
      dispatch({ type: 'setContentList', payload }),
    handleAttachments: (payload: PayloadOf<'setAttachments'>) =>
      dispatch({ type: 'setAttachments', payload }),
    handleIsSendByScheduleChanged: (payload: boolean) =>
      dispatch({ type: 'setIsSendBySchedule', payload }),
    handleScheduleDateTimeChanged: (payload: Date) =>
      dispatch({ type: 'setScheduleDateTime', payload }),
  };
};
