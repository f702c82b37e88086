import {
  convertToAnswer,
  convertToRawAnswer,
  InvalidateReason,
  QuestionType,
  rebornAnswer,
  rebuildQuestion,
  Status,
  validateAnswer,
  type SurveyQuestion,
  type SurveyRawAnswer,
} from '.';

const { Text, Number, Date: Day, Rate, SingleSelector, MultiSelector } = QuestionType;
const ask = (type: QuestionType, more?: Partial<SurveyQuestion>): SurveyQuestion => ({
  id: 7,
  type,
  ...more,
});
const stored = (questionType: QuestionType, value: string | number | string[]) => ({
  questionId: 7,
  questionType,
  value,
  otherValue: 'x',
});
const other = { selectedOtherOption: true, otherContent: '\u3000x ' };

test.each<[SurveyQuestion, SurveyRawAnswer, keyof typeof InvalidateReason]>([
  [ask(Text, { required: true }), '\u3000 ', 'Required'],
  [ask(Text, { length: 3 }), 'abcd', 'TextLength'],
  [ask(Number, { required: true }), undefined, 'Required'],
  [ask(Number, { decimals: 1 }), 1.25, 'Decimals'],
  [ask(Number, { decimals: 6 }), 1e-7, 'Decimals'],
  [ask(Day, { required: true }), '', 'Required'],
  [ask(Rate, { required: true }), 0, 'Required'],
  [ask(SingleSelector, { required: true }), undefined, 'Required'],
  [ask(SingleSelector, { required: true }), other, 'Required'],
  [
    ask(SingleSelector, { hasOtherOption: true }),
    { ...other, otherContent: ' ' },
    'EmptyOtherContent',
  ],
  [ask(MultiSelector, { required: true }), { selected: [] }, 'Required'],
])('%j refuses %j: %s', (question, value, reason) => {
  expect(validateAnswer(question, value)).toEqual({
    valid: false,
    reason: InvalidateReason[reason],
  });
  expect(convertToAnswer(question, value)).toBeUndefined();
});

test.each<[SurveyQuestion, SurveyRawAnswer, object | undefined]>([
  [ask(Text, { length: 3 }), ' abc\u3000', { value: 'abc' }],
  [ask(Text), ' ', undefined],
  [ask(Number, { required: true, decimals: 1 }), 0, { value: 0 }],
  [ask(Number, { decimals: 1 }), 1.5, { value: 1.5 }],
  [ask(Rate), 0, undefined],
  [ask(Rate), 3, { value: 3 }],
  [ask(Day), new Date('2024-05-01T08:30:00+09:00'), { value: '2024-04-30T23:30:00.000Z' }],
  [ask(Day), '2024-05-01', { value: '2024-05-01' }],
  [ask(SingleSelector), other, undefined],
  [ask(SingleSelector, { hasOtherOption: true }), { ...other, selected: 'a' }, { otherValue: 'x' }],
  [ask(SingleSelector, { required: true }), { selected: 'a' }, { value: 'a' }],
  [
    ask(MultiSelector, { hasOtherOption: true }),
    { ...other, selected: ['a', 'b'] },
    { value: ['a', 'b'], otherValue: 'x' },
  ],
])('%j stores %j as %j', (question, value, content) => {
  const answer = content && { questionId: 7, questionType: question.type, ...content };
  expect(convertToAnswer(question, value)).toEqual(answer);
});

test('an optional question may stay open', () => {
  const types = [Text, Number, Day, Rate, SingleSelector, MultiSelector];
  const isValid = (type: QuestionType) => validateAnswer(ask(type), undefined).valid;
  expect(types.filter(isValid)).toEqual(types);
});

test('a form shows a stored answer', () => {
  const show = (questionType: QuestionType, value?: string | string[], otherValue?: string) =>
    convertToRawAnswer({ questionId: 7, questionType, value, otherValue });
  expect(show(SingleSelector, 'a')).toEqual({ selectedOtherOption: false, selected: 'a' });
  expect(show(SingleSelector, 'a', 'x')).toEqual({ selectedOtherOption: true, otherContent: 'x' });
  expect(show(MultiSelector, ['a'], 'x')).toEqual({
    selectedOtherOption: true,
    selected: ['a'],
    otherContent: 'x',
  });
  expect(show(Day, '2024-04-30T23:30:00.000Z')).toEqual(new Date(2024, 4, 1, 8, 30));
  expect(show(Text, 'a')).toBe('a');
});

test('an answer and a question that changed since are fitted to each other', () => {
  const options = ['a', 'b'];
  expect(rebornAnswer(ask(Rate, { level: 3 }), stored(Rate, 5))?.value).toBe(3);
  const single = rebornAnswer(ask(SingleSelector, { options }), stored(SingleSelector, 'z'));
  expect([single?.value, single?.otherValue]).toEqual([undefined, undefined]);
  const many = stored(MultiSelector, ['b', 'z', 'z', 'a']);
  expect(rebornAnswer(ask(MultiSelector, { options, hasOtherOption: true }), many)).toEqual({
    ...many,
    value: ['b', 'a'],
  });
  expect(rebuildQuestion(ask(MultiSelector, { options }), many)).toMatchObject({
    options: ['a', 'b', 'z'],
    hasOtherOption: true,
  });
});

test('a question without choices or without an answer stays as it is', () => {
  expect(rebuildQuestion(ask(Rate), stored(Rate, 5))).toEqual(ask(Rate));
  expect(rebuildQuestion(ask(SingleSelector))).toEqual(ask(SingleSelector));
});

test('states have Japanese names', () => {
  expect([3, 9].map(Status.getDescription)).toEqual(['公開中（閲覧限定）', undefined]);
});
