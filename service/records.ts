import { refuse } from './refusals.ts';
import { WrongRequest } from './shapes.ts';

interface Owned {
  id: number | string;
  institutionId: number;
}
interface Institution {
  id: number;
}

/** The record of the id, if the institution has it. */
export const findOne = <T extends Owned>(records: T[], id: T['id'], institution: Institution) =>
  records.find((record) => record.id === id && record.institutionId === institution.id);

/** The record of the id; a colleague may have deleted it meanwhile, which is refused. */
export function requireOne<T extends Owned>(
  records: T[],
  id: T['id'],
  institution: Institution,
  msgKey = 'QK_DATA_NOT_EXIST',
) {
  return findOne(records, id, institution) ?? refuse(msgKey, 400);
}

/**
 * The records of the ids. One that a colleague has deleted is refused; an id of another institution is a bug
 * of the app, which has kept something over a switch of institution.
 */
export function findOwn<T extends Owned>(records: T[], ids: T['id'][], institution: Institution) {
  return ids.map((id) => {
    const record = records.find((candidate) => candidate.id === id);
    if (!record) return refuse('QK_DATA_NOT_EXIST', 400);
    if (record.institutionId === institution.id) return record;
    throw new WrongRequest(`${id} is not known in institution ${institution.id}`);
  });
}

export const ofInstitution = <T extends Pick<Owned, 'institutionId'>>(
  records: T[],
  institution: Institution,
) => records.filter((record) => record.institutionId === institution.id);

export function requireSame(id: number, institution: Institution) {
  if (id !== institution.id) throw new WrongRequest(`${id} is not institution ${institution.id}`);
}

/** One page of a list; the first is number 0. */
export const pageOf = <T>(records: T[], index: number, size: number) =>
  records.slice(index * size, (index + 1) * size);

/** An id that no record of the list has. */
export const newId = (records: { id: number }[]) =>
  records.reduce((highest, { id }) => Math.max(highest, id), 0) + 1;

/** A copy with the named members only. */
export function pick<T extends object, K extends keyof T>(record: T, ...members: K[]) {
  return Object.fromEntries(members.map((member) => [member, record[member]])) as Pick<T, K>;
}

/** A copy without the named members. */
export function omit<T extends object, K extends keyof T>(record: T, ...members: K[]): Omit<T, K> {
  const copy = { ...record };
  for (const member of members) delete copy[member];
  return copy;
}
