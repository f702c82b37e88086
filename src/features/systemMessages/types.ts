/** A message of the service's operator to the staff of its institutions. */
export interface SystemMessage {
  _id: string;
  title: string;
  startDate: string;
  readDetail?: { isRead?: boolean } | null;
  /** Counts as read, whatever `readDetail` says. */
  isOld?: boolean;
}

export interface SystemMessageCheck {
  sm: SystemMessage[];
  /** Empty while the teacher has not read the messages. */
  smsDetail: unknown[];
}

export interface SystemExpirationNotice {
  name: string;
  content: string;
}
