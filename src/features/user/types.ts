export type MuteCategory = 'leave' | 'message' | 'task' | 'chat';

/** The categories whose push messages come without sound and pop-up, as 1. */
export type MuteRecord = Partial<Record<MuteCategory, 0 | 1>>;

/** A frequent question. */
export interface QaItem {
  id: number;
  title: string;
  /** Its page in the help centre. */
  answerUrl: string;
}

/** What signs the teacher in to the help centre. */
export interface ZendeskSsoToken {
  subdomain: string;
  token: string;
}
