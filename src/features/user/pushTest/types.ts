export type PushTestResult =
  /** The run waits for the test message. */
  | 'PENDING'
  | 'RECEIVED'
  | 'TIMEOUT'
  | 'NO_PERMISSION'
  | 'PERMISSION_ERROR'
  | 'GET_INSTANCEID_FAILED'
  | 'REPORT_TOKEN_FAILED'
  | 'PUSH_FAILED'
  | 'PUSH_FAILED_SUCCESS_COUNT_IS_0'
  /** Of the repair. */
  | 'TRY_FIX_SUCCESS'
  | 'TRY_FIX_ERROR';

/** "resolve" and "reject" end a run. */
export type ProgressKind = 'pending' | 'resolve' | 'reject';

interface PushTestProgress {
  /** Seconds left to wait. */
  rest: number;
  res: PushTestResult;
}

export type OnProgress = (kind: ProgressKind, progress: PushTestProgress) => void;
