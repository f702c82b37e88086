import { i18nKeys } from '@/i18n';
import { type DaycareModel, type DaycareTemplate, InputType } from './types';

export const MAX_CODE = 999;
export const MAX_CODE_LENGTH = String(MAX_CODE).length;
export const REMARK_LENGTH = 150;

interface TextField {
  /** Its member of the record. */
  field:
    | 'gradeGoal'
    | 'personalGoal'
    | 'evaluation'
    | 'kidRelated'
    | 'kidAttention'
    | 'kidOtherStatus';
  label: string;
  maxLength: number;
}

type TextInputType = Exclude<InputType, 0>;

export const TEXT_FIELDS: Readonly<Record<TextInputType, TextField>> = {
  [InputType.gradeGoal]: {
    field: 'gradeGoal',
    label: i18nKeys.DAYCARE_DETAIL_GRADEGOAL,
    maxLength: 100,
  },
  [InputType.personalGoal]: {
    field: 'personalGoal',
    label: i18nKeys.DAYCARE_DETAIL_PERSONALGOAL,
    maxLength: 100,
  },
  [InputType.evaluation]: {
    field: 'evaluation',
    label: i18nKeys.DAYCARE_DETAIL_EVALUATION,
    maxLength: 1200,
  },
  [InputType.kidRelated]: {
    field: 'kidRelated',
    label: i18nKeys.DAYCARE_DETAIL_TITLE_KIDRELATED,
    maxLength: 150,
  },
  [InputType.kidAttention]: {
    field: 'kidAttention',
    label: i18nKeys.DAYCARE_DETAIL_TITLE_KIDATTENTION,
    maxLength: 150,
  },
  [InputType.kidOtherStatus]: {
    field: 'kidOtherStatus',
    label: i18nKeys.DAYCARE_DETAIL_TITLE_KIDOTHERSTATUS,
    maxLength: 150,
  },
};

/** How long a template for a field may be. */
export const getTextLimit = (inputType: InputType) =>
  inputType === InputType.none ? 100 : TEXT_FIELDS[inputType].maxLength;

const tooLong: Record<number, string> = {
  100: i18nKeys.DAYCARE_EXAMPLE_SENTENCE_CONTENT_LENGTH_100,
  150: i18nKeys.DAYCARE_EXAMPLE_SENTENCE_CONTENT_LENGTH_150,
  1200: i18nKeys.DAYCARE_EXAMPLE_SENTENCE_CONTENT_LENGTH_1200,
};

type Translate = (key: string) => string;

const checkLength = (translate: Translate, maxLength: number, text = '', label = '') =>
  text.length > maxLength ? translate(label) + translate(tooLong[maxLength] ?? '') : '';

/** Empty when the text fits its field; else what is wrong, with the field's name if it is given. */
export const validateTextAbbove =
  (translate: Translate) => (inputType: InputType) => (text?: string | null, label?: string) =>
    inputType === InputType.none
      ? ''
      : checkLength(translate, TEXT_FIELDS[inputType].maxLength, text ?? '', label);

export const validateNumberAbbove = (translate: Translate) => (code: number | string) =>
  String(code).length > MAX_CODE_LENGTH
    ? translate(i18nKeys.DAYCARE_EXAMPLE_SENTENCE_CODE_LENGTH)
    : '';

/** What is wrong with the first text of the record that is too long; empty when all fit. */
export function findTooLong(translate: Translate, model: DaycareModel): string {
  const messages = Object.values(TEXT_FIELDS).map(({ field, label, maxLength }) =>
    checkLength(translate, maxLength, model[field] ?? '', label),
  );
  const { DAYCARE_DETAIL_REMARK_FOR_DAYCARE: remark } = i18nKeys;
  messages.push(checkLength(translate, REMARK_LENGTH, model.remark ?? '', remark));
  return messages.find(Boolean) ?? '';
}

/** Leaves only the digits of a text; full-width ones are none. */
export const convertToNumber = (text: string) => text.replace(/[^0-9]/g, '');

/** The code that a new personal template begins with. */
export function getMaxTeacherTemplateCode(templates: readonly Pick<DaycareTemplate, 'code'>[]) {
  const highest = Math.max(0, ...templates.map(({ code }) => code));
  return Math.min(highest + 1, MAX_CODE);
}
