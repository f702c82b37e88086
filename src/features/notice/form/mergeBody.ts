import { isSame } from '@/common/isSame';
import { mergeParts, mergeTexts } from '@/common/mergeTexts';
import type { NoticeContentBlock } from '../types';
import { MAX_TEXT_LENGTH } from './noticeForm';

type Body = readonly NoticeContentBlock[];

function mergePiece(
  newest: NoticeContentBlock,
  before: NoticeContentBlock,
  after: NoticeContentBlock,
): NoticeContentBlock[] {
  if (isSame(after, before) || isSame(after, newest)) return [newest];
  if (isSame(newest, before)) return [after];
  if (newest.type !== 'text' || before.type !== 'text' || after.type !== 'text') return [after];
  const content = mergeTexts(newest.content, before.content, after.content);
  return content.length > MAX_TEXT_LENGTH ? [newest, after] : [{ type: 'text', content }];
}

/**
 * The body that was changed here, with what a colleague has written in it. New pieces come at the end. Where
 * one of the two has moved or removed pieces that the other has changed, one's own hold.
 */
export const mergeBody = (newest: Body, before: Body, after: Body): NoticeContentBlock[] =>
  mergeParts(newest, before, after, (theirs, changed, own) => {
    const isInPlace = [theirs, own].every(
      (pieces) =>
        pieces.length >= changed.length &&
        pieces.every(
          (piece, index) =>
            isSame(piece, changed[index]) || !changed.some((other) => isSame(other, piece)),
        ),
    );
    if (!isInPlace) return own;
    return [
      ...changed.flatMap((piece, index) =>
        mergePiece(theirs[index] ?? piece, piece, own[index] ?? piece),
      ),
      ...theirs.slice(changed.length),
      ...own.slice(changed.length),
    ];
  });
