import { type BizLogContent, Module, Operation } from '@/common/bizLog';
import { endsAsBegun, type LogEntry } from '@/core/query';
import type { MomentForm } from './editor/momentForm';
import { getReceiveTypeOfMoment, isQKCloudVideo } from './moments';
import { type MomentRecord, ReceiveType, VideoQuality } from './types';

type Named = readonly { name: string }[];

const join = (receivers: Named) => receivers.map(({ name }) => name).join('、 ');

/** To whom the moment goes, as the institution reads it. */
const getMomentLogContentAboutReceiveObj = (
  receiveType: ReceiveType,
  isAll: boolean,
  classes: Named = [],
  clubs: Named = [],
  kids: Named = [],
): BizLogContent =>
  receiveType === ReceiveType.Coc
    ? { 宛先区分: 'クラス', '宛先 (クラス)': isAll ? '全て' : join([...classes, ...clubs]) }
    : { 宛先区分: '園児', '宛先 (園児)': join(kids) };

export function getMomentDeleteLog(moment: MomentRecord): LogEntry {
  const { all = false, classList } = moment.classes4Sending ?? {};
  return {
    module: Module.moment,
    operation: Operation.delete,
    content: {
      操作: moment.isDraft ? '動画ch.の下書き削除' : '動画ch.削除',
      mongoId: moment.id,
      ...getMomentLogContentAboutReceiveObj(
        getReceiveTypeOfMoment(moment),
        all,
        classList?.normalList,
        classList?.interestList,
        moment.kids4Sending,
      ),
    },
    outcome: endsAsBegun,
  };
}

interface LoggedSave {
  id?: string;
  form: MomentForm;
  isDraft: boolean;
  quality: VideoQuality;
}

function getOperation({ id, isDraft }: LoggedSave) {
  if (!id) return isDraft ? '動画ch.の下書き新規' : '動画ch.新規';
  return isDraft ? '動画ch.の下書き編集' : '動画ch.下書き -> 送信';
}

export function getMomentUpsertLog(save: LoggedSave) {
  const { media, receivers } = save.form;
  const { receiveType, multipleSelectedClass, kids } = receivers;
  const { isAll, classes, clubs } = multipleSelectedClass;
  const hasLocalVideo = media.videos.some((video) => !isQKCloudVideo(video));
  return {
    module: Module.moment,
    operation: save.id ? Operation.update : Operation.add,
    content: {
      操作: getOperation(save),
      ...getMomentLogContentAboutReceiveObj(receiveType, isAll, classes, clubs, kids),
      種類: media.images.length > 0 ? '写真' : '動画',
      ...(hasLocalVideo && {
        画質: save.quality === VideoQuality.Q480p ? '標準画質' : '高画質',
      }),
    },
  };
}
