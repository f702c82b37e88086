export const formatInstitutionCode = (code: number) => String(code).padStart(6, '0');
