import { enumeration, type EnumValue } from '../enumeration';

export const PublicationStatus = enumeration({ unpublished: 0, published: 1 });
export type PublicationStatus = EnumValue<typeof PublicationStatus>;

export const KidCareItemType = enumeration({ allergy: 1, pastMedical: 2, vaccination: 3 });
export type KidCareItemType = EnumValue<typeof KidCareItemType>;
