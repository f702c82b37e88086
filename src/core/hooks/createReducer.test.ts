import { createReducer } from './createReducer';

interface Draft {
  title: string;
  receivers: { ids: number[] };
  attachments: string[];
}

const reducer = createReducer({
  setTitle(draft: Draft, title: string) {
    draft.title = title;
  },
  addReceiver(draft: Draft, id: number) {
    draft.receivers.ids.push(id);
  },
  clear(draft: Draft) {
    draft.receivers.ids = [];
  },
});

test('changes a copy and shares what stays', () => {
  const before: Draft = { title: '', receivers: { ids: [1] }, attachments: [] };
  const after = reducer(before, { type: 'addReceiver', payload: 2 });

  expect(after.receivers.ids).toEqual([1, 2]);
  expect(before.receivers.ids).toEqual([1]);
  expect(after.attachments).toBe(before.attachments);
  expect(reducer(after, { type: 'clear' }).receivers.ids).toEqual([]);
  expect(reducer(after, { type: 'setTitle', payload: 'お知らせ' }).title).toBe('お知らせ');
});
