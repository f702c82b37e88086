export { getAttendList, getKidAttendSum } from './api';
export { AttendListItem } from './components/AttendListItem';
export { KidAttendList } from './components/KidAttendList';
export type { ClassAttendance, KidAttendSum } from './types';
