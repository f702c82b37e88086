import { isIos } from '@/core/appInfo';
import { i18nKeys, type TextKey } from '@/i18n';
import { getHelpArticle } from '../helpCentre';
import type { PushTestResult } from './types';

interface Explanation {
  title: TextKey;
  isGood?: boolean;
  message?: TextKey;
  /** The address of a page that helps. */
  article?: string;
  isRepairable?: boolean;
}

const undelivered: Explanation = {
  title: i18nKeys.PUSH_TEST_ERROR_TITLE,
  message: isIos ? i18nKeys.PUSH_TEST_ERROR_IOS : i18nKeys.PUSH_TEST_ERROR_ANDROID,
  article: getHelpArticle(900001069446),
  isRepairable: isIos,
};
const unsent: Explanation = {
  title: i18nKeys.PUSH_TEST_ERROR_TITLE,
  message: i18nKeys.PUSH_TEST_REQUEST_ERROR,
};

const explanations: Partial<Record<PushTestResult, Explanation>> = {
  RECEIVED: { isGood: true, title: i18nKeys.PUSH_TEST_OK },
  TIMEOUT: undelivered,
  PUSH_FAILED_SUCCESS_COUNT_IS_0: undelivered,
  REPORT_TOKEN_FAILED: unsent,
  PUSH_FAILED: unsent,
  PERMISSION_ERROR: {
    title: i18nKeys.PUSH_TEST_ERROR_TITLE_CHECK_PERMISSION_FAILED,
    message: i18nKeys.QK_SERVER_ERROR,
  },
  NO_PERMISSION: {
    title: i18nKeys.PUSH_TEST_ERROR_TITLE_NO_PERMISSION,
    message: i18nKeys.NOTIFICATION_PERMISSION_DISABLED_MESSAGE,
    article: getHelpArticle(isIos ? 360000765014 : 360000753993),
  },
  GET_INSTANCEID_FAILED: {
    title: i18nKeys.PUSH_TEST_ERROR_TITLE,
    message: i18nKeys.QK_SERVER_ERROR,
  },
  TRY_FIX_SUCCESS: {
    isGood: true,
    title: i18nKeys.PUSH_TEST_FIX,
    message: i18nKeys.PUSH_TEST_FIX_RESULT,
  },
  TRY_FIX_ERROR: { title: i18nKeys.PUSH_TEST_FIX, message: i18nKeys.QK_SERVER_ERROR },
};

export const explain = (result: PushTestResult): Explanation =>
  explanations[result] ?? { title: i18nKeys.PUSH_TEST_ERROR_TITLE };
