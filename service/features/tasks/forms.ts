import {
  flag,
  instant,
  listOf,
  nullable,
  number,
  oneOf,
  optional,
  text,
  textLike,
} from '../../shapes.ts';

/** Texts are stored as paragraphs, with nothing else in them. */
export const paragraphs = textLike('paragraphs', /^<p>([^<>"']*|<\/p><p>)*<\/p>$/);

export const staffRef = { StaffId: number, StaffName: text, StaffAvatar: optional(text) };

export const storedFiles = listOf({
  FileName: text,
  Url: textLike('an address of the storage', /\/storage\/|^https:/),
  size: number,
  version: optional(number),
});

const edited = {
  Content: paragraphs,
  teacherTeams: listOf({ teamId: number, name: text }),
  TargetByStaff: listOf({ StaffId: number, StaffName: text }),
  Attachments: storedFiles,
  isTop: flag,
  topExpiredDate: optional(instant),
};

export const changedTask = { _id: text, ...edited };

export const newTask = {
  ...edited,
  TargetType: oneOf('staff'),
  RelatedItem: optional(nullable({ Brief: text, Uri: text })),
  extra: optional(nullable({ id: optional(text), url: optional(text), channel: optional(text) })),
  isAutoCreate: oneOf(false),
  Creator: staffRef,
  isMarkDone: oneOf(0, 1),
};

/** Which tasks the app means, in a list or to be marked as read. */
export const filter = {
  taskType: oneOf(0, 1),
  autoCreate: optional(oneOf(0, 1, 2)),
  creatorId: optional(number),
  doneStatus: optional(flag),
};

export const listQuery = {
  ...filter,
  keyword: optional(text),
  readStatus: optional(flag),
  isFavorite: optional(flag),
  page: number,
  limit: number,
  mode: oneOf(0),
};
