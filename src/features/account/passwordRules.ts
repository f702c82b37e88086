import { i18nKeys } from '@/i18n';

export const PASSWORD_MAX_LENGTH = 24;

/** What the service demands of a new password. */
export const newPasswordRules = [
  { type: 'required', msg: i18nKeys.USER_NEW_PASS_REQUIRE },
  { type: 'numberLetter', msg: i18nKeys.USER_INPUT_WRONG },
  { type: 'textLength', min: 6, msg: i18nKeys.USER_PASS_MIN_LENGTH },
] as const;

export const getConfirmationRules = (password: string) =>
  [
    { type: 'required', msg: i18nKeys.USER_CONFIRM_PASS_REQUIRE },
    {
      type: 'custom',
      validator: (confirmation: string) => confirmation === password,
      msg: i18nKeys.USER_CONFIRM_PASS_NOT_MATCH,
    },
  ] as const;
