import { enumeration, type EnumValue } from '../enumeration';

export const QuestionType = enumeration({
  Text: 1,
  SingleSelector: 2,
  MultiSelector: 3,
  Date: 4,
  Rate: 5,
  Number: 6,
});
export type QuestionType = EnumValue<typeof QuestionType>;

export const InvalidateReason = enumeration({
  UnknownQuestion: 0,
  Required: 1,
  TextLength: 2,
  Decimals: 3,
  EmptyOtherContent: 4,
});
export type InvalidateReason = EnumValue<typeof InvalidateReason>;

const RESPONSE_STATUS_NAMES = new Map([
  [1, '未提出'],
  [2, '提出済'],
]);

/** How far one person is with a questionnaire. */
export const ResponseStatus = enumeration(
  { NoResponse: 1, Responded: 2 },
  { getDescription: (status: number) => RESPONSE_STATUS_NAMES.get(status) },
);
export type ResponseStatus = EnumValue<typeof ResponseStatus>;

const STATUS_NAMES = new Map([
  [1, '作成中'],
  [2, '公開中'],
  [3, '公開中（閲覧限定）'],
  [4, '終了'],
]);

/** The state of a questionnaire. */
export const Status = enumeration(
  { NoPublic: 1, PublicingAndCanResponse: 2, PublicingAndEndResponse: 3, PublicEnd: 4 },
  { getDescription: (status: number) => STATUS_NAMES.get(status) },
);
export type Status = EnumValue<typeof Status>;

export type OptionValue = string | number;

export interface SurveyQuestion {
  id: number;
  type: QuestionType;
  required?: boolean;
  /** The longest text. */
  length?: number | null;
  /** The most digits after the decimal point. */
  decimals?: number | null;
  /** The highest rating. */
  level?: number | null;
  options?: readonly OptionValue[] | null;
  /** Whether a selector also takes an answer in the person's own words. */
  hasOtherOption?: boolean;
}

/** What the form of a selector holds; `selected` is a list for several choices. */
export interface SelectorRawAnswer {
  selected?: OptionValue | readonly OptionValue[] | null;
  selectedOtherOption?: boolean;
  otherContent?: string | null;
}

/** What the form of a question holds. */
export type SurveyRawAnswer = string | number | Date | SelectorRawAnswer | null | undefined;

/** The answer as it is stored. */
export interface SurveyAnswer {
  questionId: number;
  questionType: QuestionType;
  value?: OptionValue | readonly OptionValue[];
  otherValue?: string;
}
