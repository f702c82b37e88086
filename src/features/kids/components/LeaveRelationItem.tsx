import { StyleSheet, View } from 'react-native';
import { dateFormat } from '@/common/dates';
import { Icon } from '@/components/Icon';
import { ListItem } from '@/components/ListItem';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { getLeaveContentTextMessageKey, type LeaveRecord, LeaveStatus } from '@/core/records/leave';
import { isMultiDay, useGetReasonTextById } from '@/features/leave';
import { i18nKeys, useTranslate } from '@/i18n';

export function LeaveRelationItem({ leave }: { leave: LeaveRecord }) {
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
          <Text style={styles.content}>{getLeaveContentTextMessageKey(content)}</Text>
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
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  status: { marginLeft: 'auto' },
  content: { fontSize: font.size.l, fontWeight: font.weight.bold },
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
