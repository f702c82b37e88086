import type { SelectedCoc } from '@/components/selectors/ClassSelector';
import type { AttachmentRecord } from '@/features/attachments';

/** The service leaves out, or sends null for, whatever an event does not have. */
type Optional<Members> = { [Name in keyof Members]?: Members[Name] | null };

/** An event of the institution. All times are ISO 8601 texts. */
export interface CalendarEvent extends Optional<EventMembers> {
  _id: string;
}

interface EventMembers {
  title: string;
  /** HTML. */
  content: string;
  /** The event takes up the local days of both instants and all between them. */
  startDate: string;
  endDate: string;
  isAllDay: boolean;
  /** See `CalendarEventTypeMapper`. */
  type: number;
  /** The name of one of the service's colours, such as "darkBlue". */
  color: string;
  creator: Optional<{ teacherName: string; createAt: string }>;
  editor: Optional<{ name: string; editAt: string }>[];
  /** 0: to kids, 1: to classes. */
  receiveType: number;
  receiverStudent: unknown[];
  receiveName: string;
  isSendToP: boolean | number;
  /** When it opens to the parents. */
  sendTime: string;
  /** See `CalendarStatusMapper`. */
  status: number;
  /** The parents' alarms on the day before and on the day, of which only the time of day counts. */
  isBeforeAlert: boolean | number;
  befAlertTime: string;
  isCurrentAlert: boolean | number;
  curAlertTime: string;
  attachments: AttachmentRecord[];
}

/** Whose events, from when to when. */
export interface CalendarEventQuery {
  type: SelectedCoc['type'];
  id: number;
  startDate: string;
  endDate: string;
}

export interface CalendarEvents {
  events: CalendarEvent[];
}
