import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { dateFormat } from '@/common/dates';
import { FieldGroup, FieldRow } from '@/components/Card';
import { Icon } from '@/components/Icon';
import { DatePicker } from '@/components/pickers/DatePicker';
import { Picker } from '@/components/pickers/Picker';
import { Text } from '@/components/Text';
import { TextArea } from '@/components/TextArea';
import { colors, font } from '@/components/tokens';
import { LeaveContent, leaveContentMap } from '@/core/records/leave';
import { weekDayText } from '@/core/texts';
import { i18nKeys, useTranslate } from '@/i18n';
import { useGetReasonTextById } from '../reasons';
import { KidField } from './KidField';
import { setDay } from './leaveDraft';
import type { LeaveForm } from './useLeaveForm';

interface ChoiceRowProps {
  /** A text key. */
  label: string;
  /** The text of what is chosen. */
  children: ReactNode;
  isLocked: boolean;
}

/** A row of the form with what is chosen; the whole of it opens the choice. */
const ChoiceRow = ({ label, children, isLocked }: ChoiceRowProps) => (
  <FieldRow label={label}>
    <View style={styles.choice}>
      {children}
      {!isLocked && <Icon color={colors.icon.primary} name="zp-caret-down" size={font.size.l} />}
    </View>
  </FieldRow>
);

interface DateFieldProps extends Pick<ChoiceRowProps, 'label' | 'isLocked'> {
  date: Date;
  onChange: (date: Date) => void;
}

/** "2026/06/10 水曜日" */
function DateField({ date, onChange, ...row }: DateFieldProps) {
  const translate = useTranslate();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Pressable
        accessibilityRole={row.isLocked ? undefined : 'button'}
        disabled={row.isLocked}
        onPress={() => setIsOpen(true)}
      >
        <ChoiceRow {...row}>
          <Text>{`${dateFormat(date, 'yyyy/MM/dd')} ${translate(weekDayText(date))}`}</Text>
        </ChoiceRow>
      </Pressable>
      <DatePicker
        initValue={date}
        mode="date"
        onCancel={() => setIsOpen(false)}
        onOk={(chosen) => {
          setIsOpen(false);
          onChange(chosen);
        }}
        show={isOpen}
      />
    </>
  );
}

const contents = [...leaveContentMap].map(([value, label]) => ({ value, label }));

interface LeaveFieldsProps {
  form: LeaveForm;
  isLocked: boolean;
}

export function LeaveFields({ form, isLocked }: LeaveFieldsProps) {
  const { draft, change, mode, reasons, leave } = form;
  const { content, reason, memo } = draft;
  const getReasonText = useGetReasonTextById();
  return (
    <FieldGroup>
      <DateField
        date={draft.startDate}
        isLocked={isLocked}
        label={i18nKeys.LEAVE_LABEL_COMMON_START_DATE}
        onChange={(startDate) => change((latest) => setDay(latest, { startDate }))}
      />
      <DateField
        date={draft.endDate}
        isLocked={isLocked}
        label={i18nKeys.LEAVE_LABEL_COMMON_END_DATE}
        onChange={(endDate) => change((latest) => setDay(latest, { endDate }))}
      />
      <KidField
        draft={draft}
        leave={leave}
        onChange={
          mode === 'create'
            ? (kid) => change({ kid, kidId: kid.id, kidName: kid.name, byBusDetail: [] })
            : undefined
        }
      />
      <Picker
        customLabelComponent={
          <ChoiceRow isLocked={isLocked} label={i18nKeys.LEAVE_LABEL_CONTENT}>
            <Text>{leaveContentMap.get(content)}</Text>
          </ChoiceRow>
        }
        enabled={!isLocked}
        onOk={(chosen) => {
          if (chosen !== undefined) change({ content: chosen });
        }}
        options={contents}
        selectedValue={content}
      />
      {content === LeaveContent.Leave_Option_Leave && (
        <Picker
          customLabelComponent={
            <ChoiceRow isLocked={isLocked} label={i18nKeys.LEAVE_LABEL_LEAVE_REASON}>
              <Text style={styles.reason}>{getReasonText(reason)}</Text>
            </ChoiceRow>
          }
          enabled={!isLocked}
          onOk={(chosen) => {
            if (chosen !== undefined) change({ reason: chosen });
          }}
          options={reasons.map(({ code, reason: label }) => ({ value: code, label }))}
          selectedValue={reason}
        />
      )}
      {mode === 'detail' ? (
        <FieldRow isBelow label={i18nKeys.LEAVE_LABEL_MEMO} value={memo} />
      ) : (
        <FieldRow isBelow label={i18nKeys.LEAVE_LABEL_MEMO}>
          <TextArea
            maxLength={250}
            onChangeText={(typed) => change({ memo: typed })}
            placeholder={i18nKeys.LEAVE_MEMO_PLACEHOLDER}
            readOnly={isLocked}
            value={memo}
          />
        </FieldRow>
      )}
    </FieldGroup>
  );
}

const styles = StyleSheet.create({
  choice: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 6 },
  reason: { flexShrink: 1 },
});
