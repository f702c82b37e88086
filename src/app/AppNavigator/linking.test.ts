import { getLinkAction } from './linking';

test.each([
  ['leave', { name: 'leave' }],
  ['teacherAdmit', { name: 'teacherApplyManage' }],
  ['chat', { name: 'rootTabs', params: { screen: 'chat' } }],
  [
    `teacherApply/42/${encodeURIComponent('有給 50%/半日?#')}`,
    { name: 'teacherApplyDetail', params: { applyId: 42, title: '有給 50%/半日?#' } },
  ],
  ['teacherApply/5/100%', { name: 'teacherApplyDetail', params: { applyId: 5, title: '100%' } }],
])('the link %s opens its screen, or returns to it', (path, payload) => {
  expect(getLinkAction(`rezuvevozer://${path}`)).toMatchObject({
    payload: { ...payload, pop: true },
  });
});

test.each(['https://example.com/leave', 'rezuvevozer://nowhere'])('%s opens nothing', (url) => {
  expect(getLinkAction(url)).toBeUndefined();
});
