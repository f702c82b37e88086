/** What lets each wheel on show settle at once. */
export const openWheels = new Set<() => void>();
