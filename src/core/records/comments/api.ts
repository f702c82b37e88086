import { type ApiEnvelope, buildUri, FetchClient } from '@/core/http';
import type { CommentListBody, CommentRecord } from './types';

/** Null when the comment does not exist. */
export async function getDetail(commentId: number): Promise<CommentRecord | null> {
  const reply = await FetchClient.get<ApiEnvelope<CommentRecord | null>>(
    buildUri('communicationV2', `comment/${commentId}`),
  );
  return reply.data.data ?? null;
}

export async function getList(body: CommentListBody): Promise<CommentRecord[]> {
  const reply = await FetchClient.post<ApiEnvelope<{ rows: CommentRecord[] }>>(
    buildUri('communicationV2', 'comment/zt/list'),
    body,
  );
  return reply.data.data.rows;
}

/** How many comments about the kid wait for an answer. */
export async function getUnProcessCommentCount(kidId: number): Promise<number> {
  const reply = await FetchClient.post<ApiEnvelope<number>>(
    buildUri('communicationV2', 'comment/unproc-count'),
    { isLoadAllComment: false, kidIds: [kidId] },
  );
  return reply.data.data;
}

/** A single blank as the text confirms the comment without an answer. */
export async function updateCommentResponse(
  id: number,
  responseText: string,
  teacherName: string,
): Promise<void> {
  await FetchClient.put(buildUri('communicationV2', 'comment/response'), {
    id,
    responseText,
    teacherName,
  });
}

export async function updateCommentMemo(id: number, memo: string): Promise<void> {
  await FetchClient.put(buildUri('communicationV2', 'comment/memo'), { id, memo });
}
