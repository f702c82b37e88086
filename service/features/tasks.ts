import { operation } from '../operations.ts';

export const tasks = [
  operation('GET /api/communication/v4/task/zt/unread/count', {
    answer: ({ data, teacher }) => ({
      data: data.tasks.filter(({ unreadBy }) => unreadBy.includes(teacher.id)).length,
    }),
  }),
];
