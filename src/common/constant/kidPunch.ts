import { enumeration, type EnumValue } from '../enumeration';

export const PunchType = enumeration({ GoSchool: 1, LeaveSchool: 2 });
export type PunchType = EnumValue<typeof PunchType>;

/** Who asks for a QR code to punch with. */
export const PunchQrCodeSource = enumeration({ KidZTS: 1, KidZT: 2, TeacherZWS: 3, TeacherZT: 4 });
export type PunchQrCodeSource = EnumValue<typeof PunchQrCodeSource>;

/** Whole values, not bits. */
export const PunchWay = enumeration({ QrCode: 1, Manual: 2, All: 3 });
export type PunchWay = EnumValue<typeof PunchWay>;

export const PunchKidSearchMode = enumeration({ All: 1, InputSearch: 2, MatchSearch: 3 });
export type PunchKidSearchMode = EnumValue<typeof PunchKidSearchMode>;

export const PunchEntryMode = enumeration({ All: 1, UnGoSchool: 2, UnLeaveSchool: 3 });
export type PunchEntryMode = EnumValue<typeof PunchEntryMode>;

export const PunchViewMode = enumeration({ DayView: 1, MonthView: 2 });
export type PunchViewMode = EnumValue<typeof PunchViewMode>;

export const QrCodeType = enumeration({ None: 0, Punch: 1 });

export const QrCodeSize = enumeration({ Large: 1, Small: 2 });
