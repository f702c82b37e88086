import { useState } from 'react';

/** What is typed into a form, which begins with what is known when it opens. */
export function useFields<Fields extends object>(create: () => Fields) {
  const [fields, setFields] = useState(create);
  const change = (members: Partial<Fields>) => setFields((last) => ({ ...last, ...members }));
  return { fields, change };
}
