import { type BizLogContent, logBizStart, Module, Operation } from '@/common/bizLog';
import { getReceiveTypeOfMoment } from './moments';
import { type MomentRecord, ReceiveType } from './types';

type Named = readonly { name: string }[];

const join = (receivers: Named) => receivers.map(({ name }) => name).join('、 ');

/** To whom the moment goes, as the institution reads it. */
export const getMomentLogContentAboutReceiveObj = (
  receiveType: ReceiveType,
  isAll: boolean,
  classes: Named = [],
  clubs: Named = [],
  kids: Named = [],
): BizLogContent =>
  receiveType === ReceiveType.Coc
    ? { 宛先区分: 'クラス', '宛先 (クラス)': isAll ? '全て' : join([...classes, ...clubs]) }
    : { 宛先区分: '園児', '宛先 (園児)': join(kids) };

export function startLog4MomentDelete(mongoId: string, moment: MomentRecord) {
  const { all = false, classList } = moment.classes4Sending ?? {};
  return logBizStart(Module.moment, Operation.delete, {
    操作: moment.isDraft ? '動画ch.の下書き削除' : '動画ch.削除',
    mongoId,
    ...getMomentLogContentAboutReceiveObj(
      getReceiveTypeOfMoment(moment),
      all,
      classList?.normalList,
      classList?.interestList,
      moment.kids4Sending,
    ),
  });
}

export const startLog4MomentUpsert = (isNew: boolean, content: BizLogContent) =>
  logBizStart(Module.moment, isNew ? Operation.add : Operation.update, content);
