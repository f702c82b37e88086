export { CALENDAR_COLOR } from './calendarColor';
