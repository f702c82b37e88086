import { contains } from '@/common/search';

/** Whether a text that may be missing holds a keyword, in whichever kana, case or width. */
export const likeFn = (text: string | null | undefined, keyword: string) =>
  !!text && contains(text, keyword);
