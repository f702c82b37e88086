/** The first day of the month some months away. */
export const addMonth = (date: Date, months: number): Date =>
  new Date(date.getFullYear(), date.getMonth() + months, 1);
