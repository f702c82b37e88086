import { getVerificationResult, type Validators } from './validation';

const required = { type: 'required', msg: 'needed' } as const;
const even = { type: 'custom', validator: async (text: string) => text.length % 2 === 0 } as const;
const email = 'QK_INVALID_EMAIL_ERROR_MSG';

test.each<[string, Validators, string | undefined, string | boolean]>([
  ['no rules', [], '', true],
  ['the first failing rule decides', [required, 'email'], '', 'needed'],
  ['the next rule with its default message', [required, 'email'], 'abc', email],
  ['the message of the group', { msg: 'wrong', configs: ['required', 'email'] }, 'abc', 'wrong'],
  ['an empty message is one', { msg: '', configs: ['email'] }, 'abc', ''],
  ['no message at all', ['required'], undefined, false],
  ['the length also counts for nothing', [{ type: 'textLength', min: 6 }], undefined, false],
  ['both bounds of the length belong to it', [{ type: 'textLength', min: 2, max: 2 }], 'ab', true],
  ['optional fields may stay empty', ['email', 'numberLetter', even], '', true],
  ['a custom rule is awaited', [even], 'abc', false],
  ['letters and digits', ['numberLetter'], 'abc123', true],
  ['no full-width letters', ['numberLetter'], 'abc１', false],
  ['a global expression, used before', [{ type: 'pattern', validator: /b/g }], 'ab', true],
])('%s', async (_, validators, value, expected) => {
  // Twice, since an expression can remember where it stopped.
  await getVerificationResult(validators, value);
  const { valid, msg } = await getVerificationResult(validators, value);
  expect(valid ? true : (msg ?? false)).toBe(expected);
});
