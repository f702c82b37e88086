import { padZeroStart } from '@/core/texts';

export const formatInstitutionCode = (code: number) => padZeroStart(code, 6);
