/** Whom to sign in as on one's own machine, and what one sees then. */
export const accounts = [
  { name: 'principal', purpose: 'one institution, every right' },
  { name: 'teacher', purpose: 'one institution, two classes, no management' },
  { name: 'assistant', purpose: 'few rights: kids, attendance, leave contacts, own time clock' },
  { name: 'several', purpose: 'three institutions, each with its own functions and classes' },
  { name: 'support', purpose: 'a support teacher: no chat' },
  { name: 'newcomer', purpose: 'first sign-in: is offered a new password' },
  { name: 'guardian', purpose: 'an account without an institution' },
  { name: 'social', purpose: 'signed up elsewhere: the password cannot be reset here' },
  { name: 'applicant', purpose: 'signed up, not activated yet' },
  { name: 'retired', purpose: 'stopped' },
].map(({ name, purpose }) => ({
  name,
  email: `${name}@hidamari.example`,
  password: 'hidamari1',
  purpose,
}));
