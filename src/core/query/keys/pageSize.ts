/** Items per page of the paged lists. */
export const PAGE_SIZE = {
  albums: 36,
  moment: 10,
  daycare: 30,
  commentList: 10,
  noticeList: 10,
  noticeSearchList: 10,
  kidCommunicationCommentList: 10,
  kidCommunicationLeaveList: 10,
  task: 10,
  sm: 10,
  kidList: 10,
};
