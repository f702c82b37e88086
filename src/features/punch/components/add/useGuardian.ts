import { useState } from 'react';
import { useDataRepositoryDetailQuery } from '@/core/teacher';

const MOTHER = '母';

/** Who has come with the kid: the mother, until somebody else is chosen. */
export function useGuardian() {
  const { data: relations = [] } = useDataRepositoryDetailQuery('relation');
  // By its content, for the list is another one each time that it is loaded.
  const list = relations.map(({ id, value }) => `${id} ${value}`).join();
  const [choice, setChoice] = useState<{ id: number | undefined; list: string }>();
  const preset = relations.find(({ value }) => value === MOTHER) ?? relations[0];
  const guardianId = choice?.list === list ? choice.id : preset?.id;
  return {
    guardian: relations.find(({ id }) => id === guardianId),
    options: relations.map(({ id, value }) => ({ value: id, label: value })),
    setGuardianId: (id: number | undefined) => setChoice({ id, list }),
  };
}
