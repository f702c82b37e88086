import type { NurseryData } from '../../data/index.ts';
import type { StaffCode } from './records.ts';

/** The address in a new code of the staff's station. */
export function openStaffCode({ staffCodes }: NurseryData, code: Omit<StaffCode, 'id'>): string {
  const id = `${code.institutionId}-${staffCodes.length + 1}`;
  staffCodes.push({ ...code, id });
  return `https://hidamari.example/teacher-punch/${id}`;
}
