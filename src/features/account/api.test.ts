import { Refusal } from '@/core/http';
import { nursery, signIn } from '@/testing/nursery';
import * as api from './api';

const user = { email: 'midori@hidamari.example', password: 'hidamari1' };
const passwords = {
  currentPassword: user.password,
  newPassword: 'midori12',
  verifyPassword: 'midori12',
};

test('what would be refused or done a second time is never sent again', async () => {
  await signIn();
  const region = 'ja-jp';
  await api.signUp({ ...user, passwordConfirm: user.password, allow: true, region });
  await api.sendActiveEmail(user.email);
  await api.forgotPassword('teacher@hidamari.example');
  await api.changeEmail({
    ...user,
    email: 'principal@hidamari.example',
    newEmail: 'new@hidamari.example',
  });
  await api.changePassword(passwords);
  const repeated = nursery.journal.filter(({ headers }) => headers['ignoreretry'] !== 'true');
  expect(repeated.map(({ path }) => path)).toEqual([]);
  expect(nursery.journal).toHaveLength(5);
});

test('a mail is taken for sent only where the service says so, in whatever words', async () => {
  const answer = (body: unknown) => {
    nursery.failures.next('POST auth/forgot', { body });
    return api.forgotPassword(user.email);
  };
  await expect(answer({ success: false, msgKey: 'TOO_MANY' })).rejects.toBeInstanceOf(Refusal);
  await expect(answer('<!DOCTYPE html><html>Wi-Fi</html>')).rejects.toThrow('web page');
  await expect(answer('OK')).resolves.toBeUndefined();
});
