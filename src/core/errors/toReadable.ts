import { i18nKeys } from '@/i18n/i18nKeys';

const isCode = (message: string) => /^[a-z][\w.-]*$/i.test(message);
const isWordOfClient = (message: string) => /^Request failed with status code \d+$/.test(message);

/** A code that has no text, or the HTTP client's own words, would help no teacher. */
export const toReadable = (
  message: string,
  substitute: string = i18nKeys.QK_SERVER_ERROR,
): string =>
  (isCode(message) && !Object.hasOwn(i18nKeys, message)) || isWordOfClient(message)
    ? substitute
    : message;
