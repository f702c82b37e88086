import { WrongRequest } from './shapes.ts';

interface Owned {
  id: number;
  institutionId: number;
}

/**
 * The records of the ids. An id of another institution is a bug of the app, which has kept
 * something over a switch of institution.
 */
export function findOwn<T extends Owned>(records: T[], ids: number[], institution: { id: number }) {
  return ids.map((id) => {
    const record = records.find((candidate) => candidate.id === id);
    if (record?.institutionId === institution.id) return record;
    throw new WrongRequest(`${id} is not known in institution ${institution.id}`);
  });
}

/** The record of the id, if the institution has it. */
export const findOne = <T extends Owned>(records: T[], id: number, institution: { id: number }) =>
  records.find((record) => record.id === id && record.institutionId === institution.id);

export const ofInstitution = <T extends Pick<Owned, 'institutionId'>>(
  records: T[],
  institution: { id: number },
) => records.filter((record) => record.institutionId === institution.id);

export function requireSame(id: number, institution: { id: number }) {
  if (id !== institution.id) throw new WrongRequest(`${id} is not institution ${institution.id}`);
}
