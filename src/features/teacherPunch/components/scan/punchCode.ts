import { dateFormat } from '@/common/dates';
import { i18nKeys, type useTranslate } from '@/i18n';
import type { QrCodeCheckResult } from '../../types';

/** The id of a punch code: the second part of its address's path, which has a hyphen. */
export function extractQrIdFromUrl(text: string): string | undefined {
  const [, address = ''] = text.split('://');
  const [, , id] = address.split('/');
  return id?.includes('-') ? id : undefined;
}

/** Why a punch code is of no use. */
export function describeRefusal(
  { data, msgKey }: QrCodeCheckResult,
  translate: ReturnType<typeof useTranslate>,
): string {
  if (!data?.overdue || msgKey !== 'EXPIRED') {
    return i18nKeys.TEACHER_PUNCHED_QR_CODE_NOT_FOUND_IN_INSTITUTION;
  }
  const end = dateFormat(data.overdue, 'yyyy/MM/dd HH:mm');
  const suffix = translate(i18nKeys.TEACHER_PUNCHED_QR_CODE_IS_EXPIRED_SUFFIX);
  return `${translate(i18nKeys.TEACHER_PUNCHED_QR_CODE_IS_EXPIRED)} （${end}${suffix}）`;
}
