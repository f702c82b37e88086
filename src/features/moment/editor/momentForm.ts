import { useState } from 'react';
import {
  type MultipleSelectedCoc,
  toMultipleSelectedCoc,
} from '@/components/selectors/ClassSelector';
import type { CocKid } from '@/core/records/classes';
import { getReceiveTypeOfMoment } from '../moments';
import { type AnyMomentImage, type AnyMomentVideo, type MomentRecord, ReceiveType } from '../types';

export type ChosenKid = Pick<CocKid, 'id' | 'name' | 'manageNo' | 'gender' | 'avatar'>;

/** What the teacher has entered. */
export interface MomentForm {
  images: AnyMomentImage[];
  videos: AnyMomentVideo[];
  /** Says which of the two choices below it counts; the other one is kept. */
  receiveType: ReceiveType;
  multipleSelectedClass: MultipleSelectedCoc;
  kids: ChosenKid[];
  remark: string;
}

function fill(form: MomentForm, record: MomentRecord): MomentForm {
  const { classes4Sending, kids4Sending, images, videos, remark } = record;
  const receiveType = getReceiveTypeOfMoment(record);
  return {
    ...form,
    receiveType,
    ...(classes4Sending && receiveType === ReceiveType.Coc
      ? { multipleSelectedClass: toMultipleSelectedCoc(classes4Sending) }
      : { kids: kids4Sending.map(({ code, ...kid }) => ({ ...kid, manageNo: code })) }),
    images,
    videos,
    remark,
  };
}

interface FormStart extends Partial<Pick<MomentForm, 'images' | 'videos'>> {
  /** The draft that is edited, once it is there. */
  draft?: MomentRecord;
}

/** A colleague's later version of the draft takes the place of the form only while nothing was changed. */
export function useMomentForm({ images = [], videos = [], draft }: FormStart) {
  const [state, setState] = useState<{
    form: MomentForm;
    isChanged: boolean;
    draft?: MomentRecord;
  }>({
    form: {
      images,
      videos,
      receiveType: ReceiveType.Coc,
      multipleSelectedClass: { isAll: false, classes: [], clubs: [] },
      kids: [],
      remark: '',
    },
    isChanged: false,
  });
  if (draft && draft !== state.draft) {
    const isKept = state.draft !== undefined && state.isChanged;
    setState({ ...state, draft, form: isKept ? state.form : fill(state.form, draft) });
  }
  return {
    form: state.form,
    isChanged: state.isChanged,
    /** What comes after a while, as a photo of the camera, is added to the form as it is then. */
    change: (getChanges: (form: MomentForm) => Partial<MomentForm>) =>
      setState((last) => ({
        ...last,
        form: { ...last.form, ...getChanges(last.form) },
        isChanged: true,
      })),
  };
}
