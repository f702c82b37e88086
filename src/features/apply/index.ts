export { ApplyCategorySelector } from './screens/ApplyCalendar/ApplyCategorySelector';
