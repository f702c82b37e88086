import { service } from '@/core/http';
import type { CommentListBody, CommentRecord } from './types';

const communication = service('communicationV2');

/** Null when the comment does not exist. */
export async function getDetail(commentId: number): Promise<CommentRecord | null> {
  return (await communication.get<CommentRecord | null>(`comment/${commentId}`)) ?? null;
}

export async function getList(body: CommentListBody): Promise<CommentRecord[]> {
  return (await communication.search<{ rows: CommentRecord[] }>('comment/zt/list', body)).rows;
}

/** How many comments about the kid wait for an answer. */
export const getUnProcessCommentCount = (kidId: number) =>
  communication.search<number>('comment/unproc-count', {
    isLoadAllComment: false,
    kidIds: [kidId],
  });

/** A single blank as the text confirms the comment without an answer. */
export const updateCommentResponse = (id: number, responseText: string, teacherName: string) =>
  communication.put('comment/response', { id, responseText, teacherName });

export const updateCommentMemo = (id: number, memo: string) =>
  communication.put('comment/memo', { id, memo });
