import { isNil } from '../checks';
import { difference } from '../collections';
import { toDate } from '../dates/dateLike';
import { safetyTrim } from '../text';
import {
  QuestionType,
  type OptionValue,
  type SurveyAnswer,
  type SurveyQuestion,
  type SurveyRawAnswer,
} from './questions';
import { hasSelection, toSelectorAnswer, validateAnswer } from './validate';

type AnswerContent = Pick<SurveyAnswer, 'value' | 'otherValue'>;

function selectorContent(
  { type, hasOtherOption }: SurveyQuestion,
  raw: SurveyRawAnswer,
): AnswerContent | undefined {
  const answer = toSelectorAnswer(raw);
  const value = answer.selected ?? undefined;
  if (!hasOtherOption || !answer.selectedOtherOption) {
    return hasSelection(answer) ? { value } : undefined;
  }
  const otherValue = safetyTrim(answer.otherContent);
  // Of several choices the person's own words are one more; of a single choice they take its place.
  return type === QuestionType.MultiSelector ? { value, otherValue } : { otherValue };
}

function contentOf(question: SurveyQuestion, raw: SurveyRawAnswer): AnswerContent | undefined {
  switch (question.type) {
    case QuestionType.SingleSelector:
    case QuestionType.MultiSelector:
      return selectorContent(question, raw);
    case QuestionType.Text:
      return safetyTrim(raw) ? { value: safetyTrim(raw) } : undefined;
    case QuestionType.Date:
      if (raw instanceof Date) return { value: raw.toISOString() };
      return typeof raw === 'string' && raw ? { value: raw } : undefined;
    case QuestionType.Number:
      return typeof raw === 'number' && !Number.isNaN(raw) ? { value: raw } : undefined;
    case QuestionType.Rate:
      return typeof raw === 'number' && raw ? { value: raw } : undefined;
  }
}

/** The answer to store; none when the value of the form is not valid or holds no answer. */
export function convertToAnswer(
  question: SurveyQuestion,
  value: SurveyRawAnswer,
): SurveyAnswer | undefined {
  const content = validateAnswer(question, value).valid ? contentOf(question, value) : undefined;
  return content && { questionId: question.id, questionType: question.type, ...content };
}

/** The value with which a form shows a stored answer. */
export function convertToRawAnswer(answer: SurveyAnswer): SurveyRawAnswer {
  const { questionType, value, otherValue } = answer;
  const selectedOtherOption = Boolean(otherValue);
  switch (questionType) {
    case QuestionType.SingleSelector:
      return selectedOtherOption
        ? { selectedOtherOption, otherContent: otherValue }
        : { selectedOtherOption, selected: value };
    case QuestionType.MultiSelector:
      return { selectedOtherOption, selected: value, otherContent: otherValue };
    case QuestionType.Date:
      return toDate(String(value));
    default:
      return isList(value) ? undefined : value;
  }
}

function isList(value: SurveyAnswer['value']): value is readonly OptionValue[] {
  return Array.isArray(value);
}

function toValues(value: SurveyAnswer['value']): readonly OptionValue[] {
  if (isList(value)) return value;
  return isNil(value) ? [] : [value];
}

/** Fits a stored answer to a question that has changed since: what can no longer be chosen goes. */
export function rebornAnswer(
  question: SurveyQuestion,
  answer: SurveyAnswer | undefined,
): SurveyAnswer | undefined {
  if (!answer) return undefined;
  const { value } = answer;
  const options = new Set(question.options);
  const otherValue = question.hasOtherOption ? answer.otherValue : undefined;
  switch (question.type) {
    case QuestionType.SingleSelector:
      return { ...answer, otherValue, value: toValues(value).find((it) => options.has(it)) };
    case QuestionType.MultiSelector:
      return {
        ...answer,
        otherValue,
        value: value && toValues(value).filter((it) => options.has(it)),
      };
    case QuestionType.Rate:
      return { ...answer, value: Math.min(question.level ?? Infinity, Number(value)) };
    default:
      return answer;
  }
}

/** Widens a question by what a stored answer chose, so that the answer can be shown. */
export function rebuildQuestion(question: SurveyQuestion, answer?: SurveyAnswer): SurveyQuestion {
  const isSelector =
    question.type === QuestionType.SingleSelector || question.type === QuestionType.MultiSelector;
  if (!answer || !isSelector) return question;
  const options = question.options ?? [];
  return {
    ...question,
    options: [...options, ...difference(toValues(answer.value), options)],
    hasOtherOption: Boolean(answer.otherValue) || question.hasOtherOption,
  };
}
