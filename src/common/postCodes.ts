import { enumeration, type EnumValue } from './enumeration';

export const PostCodeFormat = enumeration({ WithDash: 1, WithoutDash: 2, All: 3 });
export type PostCodeFormat = EnumValue<typeof PostCodeFormat>;

export const PostCodeRegex = /^(\d{3})(-?)(\d{4})$/;
export const PostCodeWithDashRegex = /^\d{3}-\d{4}$/;

export function checkPostCode(
  text: unknown,
  format: PostCodeFormat = PostCodeFormat.All,
): text is string {
  if (typeof text !== 'string' || !PostCodeRegex.test(text)) return false;
  if (format === PostCodeFormat.All) return true;
  return PostCodeWithDashRegex.test(text) === (format === PostCodeFormat.WithDash);
}

/** A post code with its dash, or without; the empty text for anything else. */
export function formatPostCode(text: unknown, withoutDash = false): string {
  return checkPostCode(text) ? text.replace(PostCodeRegex, withoutDash ? '$1$3' : '$1-$3') : '';
}
