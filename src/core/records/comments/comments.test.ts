import { nursery, signIn } from '@/testing/nursery';
import {
  getDetail,
  getList,
  getUnProcessCommentCount,
  updateCommentMemo,
  updateCommentResponse,
} from './api';

test('a comment is found, answered and noted', async () => {
  await signIn();
  const waiting = nursery.data.comments.find(
    ({ isResponse, institutionId }) => isResponse === 0 && institutionId === 301,
  );
  const { id = 0, kidId = 0 } = waiting ?? {};
  const count = await getUnProcessCommentCount(kidId);
  const list = await getList({ kidIds: [kidId], page: 0, pageSize: 10 });
  expect(list.map((comment) => comment.id)).toContain(id);

  await updateCommentResponse(id, 'はい。', '小山 千鶴');
  await updateCommentMemo(id, '済');
  expect(await getDetail(id)).toMatchObject({
    isResponse: 1,
    response: { text: 'はい。', creator: '小山 千鶴' },
    memo: '済',
  });
  expect(await getUnProcessCommentCount(kidId)).toBe(count - 1);
  expect(await getDetail(999_999)).toBeNull();
});
