/*
 * States which shapes a written notice and a list query may have. Single fields are checked here;
 * rules that join several fields or need the stored data are left to accept. The new and the
 * changed notice share one shape, as do the two kinds of list query for their paging.
 */
import {
  either,
  flag,
  listOf,
  nullable,
  number,
  oneOf,
  optional,
  text,
  textLike,
} from '../../shapes.ts';

const storageUrl = textLike('an address of the storage', /\/storage\/|^https:/);
const receivingClasses = listOf({ name: text, classId: number });

/** One paragraph for each part of the body: a text with its line breaks, or a picture. */
const paragraphs = textLike(
  'paragraphs',
  /^(<p>([^<>"]|<br>)*<\/p>|<p><img src= "[^<>"]+"><\/p>)+$/,
);

const contentBlock = either(
  // Templates may be longer than what can be typed.
  { type: oneOf('text'), content: textLike('a text with letters', /\S/) },
  {
    type: oneOf('image'),
    content: { size: number, url: storageUrl, storageName: text, fileName: text },
  },
);

/**
 * Status 1 is sent, 2 waits for its time, and 0 is neither. The title has 1 to 50 characters on
 * one line and no space at either end: one character, or one, up to 48 and one more.
 */
export const newNotice = {
  noticeType: oneOf('notice'),
  labelIds: listOf(number),
  status: oneOf(0, 1, 2),
  isAuto: flag,
  sendTime: optional(number),
  importance: oneOf(0, 1),
  title: textLike('a title of 50 characters', /^\S(.{0,48}\S)?$/),
  content: paragraphs,
  textContent: text,
  contentList: listOf(contentBlock),
  attachments: listOf({
    fileName: text,
    url: optional(storageUrl),
    containerName: optional(text),
    blobName: optional(text),
    size: number,
  }),
  institutionId: number,
  institutionName: text,
  institutionLogo: optional(nullable(text)),
  sender: { teacherId: number, teacherName: text },
  receiveType: oneOf(0, 1),
  rangeType: oneOf(0, 1, 2),
  receiverClass: {
    all: flag,
    classList: { normalList: receivingClasses, interestList: receivingClasses },
  },
  receiverStudent: listOf({ kidId: number, kidName: text, nickName: optional(nullable(text)) }),
};

/**
 * A change carries the whole notice and not just the changed fields, because accept builds
 * everything anew.
 */
export const changedNotice = { id: number, ...newNotice };

/**
 * Both sort properties are times of the stored notice and are read from it by name, so the names
 * must stay the same there.
 */
const page = {
  status: oneOf(0, 1, 2),
  sort: { property: oneOf('sendTime', 'createTime'), value: oneOf('asc', 'desc') },
  pageNum: number,
  pageSize: number,
};

/** The tabs ask for classes, the search for words. */
export const listQuery = either(
  { classIds: listOf(number), clubIds: listOf(number), kidIds: listOf(number), ...page },
  { keyword: text, ...page },
);
