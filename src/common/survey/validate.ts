import { isNil } from '../checks';
import { safetyTrim } from '../text';
import {
  InvalidateReason,
  QuestionType,
  type SelectorRawAnswer,
  type SurveyQuestion,
  type SurveyRawAnswer,
} from './questions';

export type AnswerValidation = { valid: true } | { valid: false; reason: InvalidateReason };

type Rule = (question: SurveyQuestion, value: SurveyRawAnswer) => InvalidateReason | undefined;

/** The digits after the decimal point, also of a number that is written with an exponent ("1e-7"). */
function countDecimals(number: number): number {
  const [digits = '', exponent = '0'] = String(number).split('e');
  const decimals = digits.split('.')[1] ?? '';
  return Math.max(0, decimals.length - Number(exponent));
}

export function toSelectorAnswer(value: SurveyRawAnswer): SelectorRawAnswer {
  return value && typeof value === 'object' && !(value instanceof Date) ? value : {};
}

export function hasSelection({ selected }: SelectorRawAnswer): boolean {
  return !isNil(selected) && selected !== '' && !(Array.isArray(selected) && selected.length === 0);
}

const validateText: Rule = ({ required, length }, value) => {
  const text = safetyTrim(value);
  if (required && !text) return InvalidateReason.Required;
  return text.length > (length ?? Infinity) ? InvalidateReason.TextLength : undefined;
};

const validateNumber: Rule = ({ required, decimals }, value) => {
  const number = typeof value === 'number' ? value : NaN;
  if (required && Number.isNaN(number)) return InvalidateReason.Required;
  return countDecimals(number) > (decimals ?? Infinity) ? InvalidateReason.Decimals : undefined;
};

const validateFilled: Rule = ({ required }, value) =>
  required && !value ? InvalidateReason.Required : undefined;

const validateSelector: Rule = ({ required, hasOtherOption }, value) => {
  const answer = toSelectorAnswer(value);
  const isOther = hasOtherOption && answer.selectedOtherOption;
  if (required && !isOther && !hasSelection(answer)) return InvalidateReason.Required;
  return isOther && !safetyTrim(answer.otherContent)
    ? InvalidateReason.EmptyOtherContent
    : undefined;
};

const RULES = new Map<number, Rule>([
  [QuestionType.Text, validateText],
  [QuestionType.Number, validateNumber],
  [QuestionType.Date, validateFilled],
  [QuestionType.Rate, validateFilled],
  [QuestionType.SingleSelector, validateSelector],
  [QuestionType.MultiSelector, validateSelector],
]);

/** Checks the value of an answer form against its question. */
export function validateAnswer(question: SurveyQuestion, value: SurveyRawAnswer): AnswerValidation {
  const rule = RULES.get(question.type);
  const reason = rule ? rule(question, value) : InvalidateReason.UnknownQuestion;
  return reason === undefined ? { valid: true } : { valid: false, reason };
}
