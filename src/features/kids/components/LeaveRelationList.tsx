import { StyleSheet, View } from 'react-native';
import { dateFormat } from '@/common/dates';
import { Icon } from '@/components/Icon';
import { keyExtractor, List } from '@/components/List';
import { ListItem } from '@/components/ListItem';
import { Text } from '@/components/Text';
import { colors, column, font } from '@/components/tokens';
import { getLeaveContentTextMessageKey, type LeaveRecord, LeaveStatus } from '@/core/records/leave';
import { isMultiDay, useGetReasonTextById } from '@/features/leave';
import { i18nKeys, useTranslate } from '@/i18n';
import { useLeaveRelationList } from '../queries';
import type { LeaveDayGroup } from '../types';
import { DateFormat } from './DateFormat';

/** The kid's leave contacts, day by day. */
export function LeaveRelationList({ kidId }: { kidId: number }) {
  const query = useLeaveRelationList(kidId);
  return (
    <List
      contentContainerStyle={styles.rows}
      data={query.data}
      keyExtractor={({ leaveStartDate }, index) => keyExtractor(index, leaveStartDate)}
      onEndReachedThreshold={0.4}
      query={query}
      renderItem={({ item }) => <DayBlock group={item} />}
    />
  );
}

const DayBlock = ({ group }: { group: LeaveDayGroup }) => (
  <>
    <View style={styles.day}>
      <View style={styles.line} />
      <DateFormat date={group.leaveStartDate} style={styles.date} timeFormat="" />
      <View style={styles.line} />
    </View>
    {group.list.map((leave) => (
      <LeaveRelationItem key={leave.id} leave={leave} />
    ))}
  </>
);

function LeaveRelationItem({ leave }: { leave: LeaveRecord }) {
  const { content, reason, leaveStartDate, leaveEndDate, memo, sendTime } = leave;
  const reasonText = useGetReasonTextById()(reason);
  return (
    <ListItem
      footerElement={
        !!sendTime && <Text style={styles.time}>{dateFormat(sendTime, 'yyyy/MM/dd HH:mm')}</Text>
      }
      item={leave}
      subtitleElement={
        <>
          {!!reasonText && <Text style={styles.text}>{reasonText}</Text>}
          {!!memo && <Text style={styles.text}>{memo}</Text>}
        </>
      }
      titleElement={
        <View style={styles.title}>
          <Text variant="title">{getLeaveContentTextMessageKey(content)}</Text>
          {isMultiDay(leaveStartDate, leaveEndDate) && (
            <Text style={styles.tag}>{i18nKeys.LEAVE_MULTI_DAY}</Text>
          )}
          <Status isConfirmed={leave.status === LeaveStatus.confirmed} />
        </View>
      }
    />
  );
}

function Status({ isConfirmed }: { isConfirmed: boolean }) {
  const translate = useTranslate();
  const label = isConfirmed ? i18nKeys.LEAVE_CONFIRMED_TIP_CALENDAR : i18nKeys.LEAVE_UNCONFIRMED;
  return (
    <View accessibilityLabel={translate(label)} role="img" style={styles.status}>
      <Icon
        color={isConfirmed ? colors.icon.success : colors.ui.primaryRed}
        name={isConfirmed ? 'zt-confirm' : 'zt-unconfirmed'}
        size={26}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { ...column.page, paddingHorizontal: 16, paddingBottom: 12 },
  day: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  line: { flex: 1, height: 1, backgroundColor: colors.line.primary },
  date: { color: colors.text.secondary },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  status: { marginLeft: 'auto' },
  tag: {
    paddingHorizontal: 6,
    borderRadius: 4,
    color: colors.text.inverse,
    backgroundColor: colors.text.error,
    fontSize: font.size.xs,
    lineHeight: font.size.xs * 1.6,
  },
  text: { marginTop: 2, color: colors.text.secondary, lineHeight: font.size.m * 1.6 },
  time: {
    marginTop: 8,
    paddingTop: 8,
    borderTopWidth: 1,
    borderTopColor: colors.line.secondary,
    color: colors.text.third,
    fontSize: font.size.xs,
    textAlign: 'right',
  },
});
