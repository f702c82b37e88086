import type { MultipleSelectedCoc } from './types';

/** A class or a club as the service names it among the receivers. */
export interface ReceiverClass {
  classId: number;
  name: string;
}

/** The classes and clubs to whose families something goes. */
export interface ReceiverClasses {
  /** Every class and every club. */
  all: boolean;
  classList: { normalList: ReceiverClass[]; interestList: ReceiverClass[] };
}

const toReceiver = ({ id, name }: { id: number; name: string }) => ({ classId: id, name });

/** Without a selection it goes to single kids. */
export const toReceiverClasses = (
  { isAll, classes, clubs }: MultipleSelectedCoc = { isAll: false, classes: [], clubs: [] },
): ReceiverClasses => ({
  all: isAll,
  classList: { normalList: classes.map(toReceiver), interestList: clubs.map(toReceiver) },
});

/** The selector knows classes and clubs by these members; the others come with its own list. */
export function toMultipleSelectedCoc({
  all,
  classList: { normalList = [], interestList = [] },
}: {
  all: boolean;
  classList: Partial<ReceiverClasses['classList']>;
}): MultipleSelectedCoc {
  return {
    isAll: all,
    classes: normalList.map(({ classId: id, name }) => ({ id, name, type: 'class' })),
    clubs: interestList.map(({ classId: id, name }) => ({ id, name, type: 'club' })),
  } as MultipleSelectedCoc;
}
