import { StyleSheet, View } from 'react-native';
import { COLORS_SELECT_VALUE_COLOR_MAP } from '@/common/constant/colors';
import { datetimeCompare } from '@/common/dates';
import { LabelledText, Text } from '@/components/Text';
import { colors, shadow } from '@/components/tokens';
import { HtmlView } from '@/features/files';
import { i18nKeys, useTranslate } from '@/i18n';
import { formatRange, formatTime } from '../../formatTimes';
import type { CalendarEvent } from '../../types';
import { InfoRow } from './InfoRow';
import { Receivers } from './Receivers';

type TextKeys = Readonly<Record<number, string | undefined>>;

const CalendarEventTypeMapper: TextKeys = {
  0: i18nKeys.CALENDAR_EVENT_TYPE_CALENDAR,
  1: i18nKeys.CALENDAR_EVENT_TYPE_HOLIDAY,
  2: i18nKeys.CALENDAR_EVENT_TYPE_SCHOOL,
};
const CalendarStatusMapper: TextKeys = {
  0: i18nKeys.CALENDAR_STATUS_NO_SEND,
  1: i18nKeys.CALENDAR_STATUS_WAIT_SEND,
  2: i18nKeys.CALENDAR_STATUS_ALREADY_SEND,
};

const join = (...texts: (string | null | undefined)[]) => texts.filter(Boolean).join(' ');
const formatEdit = (time: string | null | undefined) => formatTime(time, 'MM/dd HH:mm');

/** Undefined for a name that is none of the service's colours. */
const getEventColor = (name: string | null | undefined): string | undefined =>
  COLORS_SELECT_VALUE_COLOR_MAP[(name ?? '').replace(/^./, (first) => first.toLowerCase())];

/** Who changed the event last, and when; an event that nobody has changed gives its creator. */
function getLastEdit({ creator, editor }: CalendarEvent) {
  const [last] = (editor ?? []).toSorted((a, b) =>
    datetimeCompare(b.editAt ?? null, a.editAt ?? null),
  );
  return last ?? { name: creator?.teacherName, editAt: creator?.createAt };
}

export function EventBaseInfoPanel({ event }: { event: CalendarEvent }) {
  const { creator, type } = event;
  const lastEdit = getLastEdit(event);
  return (
    <View style={[styles.panel, shadow]}>
      <View style={styles.rows}>
        <View style={styles.titleRow}>
          <View style={[styles.mark, { backgroundColor: getEventColor(event.color) }]} />
          <Text accessibilityRole="header" numberOfLines={1} variant="title" style={styles.title}>
            {event.title}
          </Text>
        </View>
        <InfoRow icon="person">
          <LabelledText
            label={i18nKeys.CALENDAR_TITLE_CREATOR}
            value={join(creator?.teacherName, formatEdit(creator?.createAt))}
          />
        </InfoRow>
        <InfoRow icon="person">
          <LabelledText
            label={i18nKeys.CALENDAR_TITLE_LAST_EDITOR}
            value={join(lastEdit.name, formatEdit(lastEdit.editAt))}
          />
        </InfoRow>
        <Receivers event={event} />
        <InfoRow icon="category">
          <LabelledText
            label={i18nKeys.CALENDAR_TITLE_EVENT_TYPE_DISTINGUISH}
            value={CalendarEventTypeMapper[type ?? NaN] ?? ''}
          />
        </InfoRow>
        <InfoRow icon="date">
          <LabelledText
            label={i18nKeys.CALENDAR_TITLE_DATE}
            value={formatRange(event, 'yyyy/MM/dd')}
          />
        </InfoRow>
        {Boolean(event.isSendToP) && <ParentInfo event={event} />}
      </View>
      <View style={styles.content}>
        <HtmlView html={event.content ?? ''} />
      </View>
    </View>
  );
}

/** When the parents see the event, and what reminds them. */
function ParentInfo({ event }: { event: CalendarEvent }) {
  const translate = useTranslate();
  const status = translate(CalendarStatusMapper[event.status ?? NaN]);
  return (
    <>
      <InfoRow icon="sync">
        <Text style={styles.shrinking}>{i18nKeys.CALENDAR_CHK_SEND_TO_PARENT}</Text>
      </InfoRow>
      <InfoRow icon="clock">
        <LabelledText
          label={i18nKeys.CALENDAR_LABEL_SEND_TIME}
          value={join(formatTime(event.sendTime, 'yyyy/MM/dd HH:mm'), status)}
        />
      </InfoRow>
      {Boolean(event.isBeforeAlert) && (
        <InfoRow icon="clock">
          <LabelledText
            label={i18nKeys.CALENDAR_CHECK_BEFORE_ALERT}
            value={formatTime(event.befAlertTime, 'HH:mm')}
          />
        </InfoRow>
      )}
      {Boolean(event.isCurrentAlert) && (
        <InfoRow icon="clock">
          <LabelledText
            label={i18nKeys.CALENDAR_CURRENT_DAY_ALERT}
            value={formatTime(event.curAlertTime, 'HH:mm')}
          />
        </InfoRow>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  panel: { borderRadius: 5, overflow: 'hidden', backgroundColor: colors.background.primary },
  rows: {
    gap: 10,
    padding: 16,
    borderBottomWidth: 1,
    borderBottomColor: colors.line.secondary,
  },
  content: { paddingHorizontal: 16, paddingVertical: 10 },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: 10, marginBottom: 4 },
  mark: { width: 10, height: 18 },
  title: { flex: 1 },
  shrinking: { flexShrink: 1 },
});
