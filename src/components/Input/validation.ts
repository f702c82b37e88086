import { checkEmail } from '@/common/email';
import { i18nKeys } from '@/i18n';

export type RuleName = 'required' | 'email' | 'pattern' | 'custom' | 'textLength' | 'numberLetter';

export interface RuleConfig {
  type: RuleName;
  /** Text key shown when the rule fails. */
  msg?: string;
  /** A regular expression for "pattern", a function for "custom". */
  validator?: RegExp | ((value: string) => boolean | Promise<boolean>);
  /** Bounds of "textLength". */
  min?: number;
  max?: number;
}

/** A name alone stands for the rule with nothing else set. */
export type ValidatorConfig = RuleName | RuleConfig;

export type Validators =
  | readonly ValidatorConfig[]
  | { configs: readonly ValidatorConfig[]; msg?: string };

export interface VerificationResult {
  valid: boolean;
  msg?: string;
}

interface Rule {
  check: (config: RuleConfig, value?: string) => boolean | Promise<boolean>;
  msg?: string;
}

export const rule: Record<RuleName, Rule> = {
  required: { check: (_, value) => !!value },
  email: {
    check: (_, value) => !value || checkEmail(value),
    msg: i18nKeys.QK_INVALID_EMAIL_ERROR_MSG,
  },
  pattern: {
    check({ validator }, value = '') {
      if (!(validator instanceof RegExp)) throw new TypeError('"pattern" needs an expression.');
      // Unlike `test`, this starts at the front again when the expression is a global one.
      return value.search(validator) >= 0;
    },
  },
  custom: {
    check({ validator }, value) {
      if (typeof validator !== 'function') throw new TypeError('"custom" needs a function.');
      return !value || validator(value);
    },
  },
  textLength: {
    check: ({ min = 0, max = Infinity }, value = '') => value.length >= min && value.length <= max,
  },
  numberLetter: { check: (_, value = '') => /^[A-Za-z0-9]*$/.test(value) },
};

/** The first failing rule decides, with its own message, the group's or the rule's default. */
export async function getVerificationResult(
  validators: Validators,
  value?: string,
): Promise<VerificationResult> {
  const group = 'configs' in validators ? validators : { configs: validators };
  for (const entry of group.configs) {
    const config = typeof entry === 'string' ? { type: entry } : entry;
    const { check, msg } = rule[config.type];
    // One after the other: a later rule may ask the service about a value that an earlier one refuses.
    if (!(await check(config, value))) {
      return { valid: false, msg: config.msg ?? group.msg ?? msg };
    }
  }
  return { valid: true };
}
