export { convertToAnswer, convertToRawAnswer, rebornAnswer, rebuildQuestion } from './answers';
export {
  InvalidateReason,
  QuestionType,
  ResponseStatus,
  Status,
  type OptionValue,
  type SelectorRawAnswer,
  type SurveyAnswer,
  type SurveyQuestion,
  type SurveyRawAnswer,
} from './questions';
export { validateAnswer, type AnswerValidation } from './validate';
