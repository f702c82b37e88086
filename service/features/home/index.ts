import { hasNoPlace } from '../../data/people.ts';
import { may } from '../../data/rights.ts';
import { operation } from '../../operations.ts';
import { findOwn, ofInstitution } from '../../records.ts';
import { flag, listOf, number } from '../../shapes.ts';
import { leaveStatus } from '../leaves/records.ts';
import { createAnnouncement } from '../messages/records.ts';

export const records = { announcement: createAnnouncement };

export const operations = [
  operation('POST /api/communication/v4/zt/home/data', {
    body: { kidIds: listOf(number), isLoadAllComment: flag },
    answer: ({ data, teacher, institution, body }) => {
      const leaves = data.leaves.filter(({ status }) => status === leaveStatus.unconfirmed);
      const comments = data.comments.filter(({ isResponse }) => isResponse === 0);
      const countsOf = (kidId: number) => ({
        kidId,
        leaveCount: leaves.filter((leave) => leave.kidId === kidId).length,
        commentCount: comments.filter((comment) => comment.kidId === kidId).length,
      });
      const maySeeAll =
        may(teacher, 'すべてのクラス_にアクセス可能') ||
        may(teacher, 'すべてのグループ_にアクセス可能');
      const hasAny = (counts: ReturnType<typeof countsOf>) =>
        counts.leaveCount + counts.commentCount > 0;
      const kids = findOwn(data.kids, body.kidIds, institution);
      const outside = maySeeAll ? ofInstitution(data.kids, institution).filter(hasNoPlace) : [];
      return {
        data: {
          normalKids: kids.map(({ id }) => countsOf(id)).filter(hasAny),
          noClassClubKids: outside
            .map(({ id }) => countsOf(id))
            .map((counts) => (body.isLoadAllComment ? counts : { ...counts, commentCount: 0 }))
            .filter(hasAny),
        },
      };
    },
  }),

  operation('GET /api/zms/v4/ts-announcement/zt', {
    answer: ({ data }) => ({ data: data.announcement }),
  }),
];
