export const LeaveStatus = {
  unConfirmed: 0,
  confirmed: 1,
  0: 'unConfirmed',
  1: 'confirmed',
} as const;
export type LeaveStatus = 0 | 1;

export const LeaveAction = {
  /** A parent sent the contact. */
  Submit: 0,
  /** A teacher confirmed it. */
  Agree: 1,
  Update: 2,
  /** A teacher entered it on the parent's behalf. */
  Agent: 3,
  CreatedTask: 99,
  0: 'Submit',
  1: 'Agree',
  2: 'Update',
  3: 'Agent',
  99: 'CreatedTask',
} as const;
export type LeaveAction = 0 | 1 | 2 | 3 | 99;

export const LeaveContent = {
  Leave_Option_Leave: 0,
  Leave_Option_Delay: 1,
  Leave_Option_Leave_Early: 2,
  Leave_Option_Bus: 3,
  0: 'Leave_Option_Leave',
  1: 'Leave_Option_Delay',
  2: 'Leave_Option_Leave_Early',
  3: 'Leave_Option_Bus',
} as const;
export type LeaveContent = 0 | 1 | 2 | 3;

/** Whether the kid rides a bus. */
export const ByBusStatus = { NotTake: 0, Take: 1, 0: 'NotTake', 1: 'Take' } as const;
export type ByBusStatus = 0 | 1;

/** The trip to school and the trip home. */
export const BusTag = { Go: 1, Leave: 2, 1: 'Go', 2: 'Leave' } as const;
export type BusTag = 1 | 2;
