import { StyleSheet } from 'react-native';
import { FieldGroup, FieldRow } from '@/components/Card';
import { Picker } from '@/components/pickers/Picker';
import { Text } from '@/components/Text';
import { TextArea } from '@/components/TextArea';
import { LeaveContent, leaveContentMap, type LeaveRecord } from '@/core/records/leave';
import { i18nKeys } from '@/i18n';
import type { LeaveEditorState } from '../leaveReducer';
import { useGetReasonTextById } from '../reasons';
import type { LeaveDispatch, LeaveMode } from '../useLeaveForm';
import { ChoiceRow } from './ChoiceRow';
import { DateFields } from './DateFields';
import { KidField } from './KidField';

interface LeaveFieldsProps {
  form: LeaveEditorState;
  dispatch: LeaveDispatch;
  mode: LeaveMode;
  isLocked: boolean;
  leave?: LeaveRecord;
}

const contents = [...leaveContentMap].map(([value, label]) => ({ value, label }));

export function LeaveFields({ form, dispatch, mode, isLocked, leave }: LeaveFieldsProps) {
  const getReasonText = useGetReasonTextById();
  const { selected, enabledReasonList } = form;
  const { content, reason, memo } = selected;
  return (
    <FieldGroup>
      <DateFields dispatch={dispatch} form={form} isLocked={isLocked} />
      <KidField
        leave={leave}
        onChange={
          mode === 'create' ? (payload) => dispatch({ type: 'setKid', payload }) : undefined
        }
        selected={selected}
      />
      <Picker
        customLabelComponent={
          <ChoiceRow isLocked={isLocked} label={i18nKeys.LEAVE_LABEL_CONTENT}>
            <Text>{leaveContentMap.get(content)}</Text>
          </ChoiceRow>
        }
        enabled={!isLocked}
        onOk={(payload) => {
          if (payload !== undefined) dispatch({ type: 'setContent', payload });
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
          onOk={(payload) => {
            if (payload !== undefined) dispatch({ type: 'setReason', payload });
          }}
          options={enabledReasonList.map(({ code, reason: label }) => ({ value: code, label }))}
          selectedValue={reason}
        />
      )}
      {mode === 'detail' ? (
        <FieldRow isBelow label={i18nKeys.LEAVE_LABEL_MEMO} value={memo} />
      ) : (
        <FieldRow isBelow label={i18nKeys.LEAVE_LABEL_MEMO}>
          <TextArea
            maxLength={250}
            onChangeText={(payload) => dispatch({ type: 'setMemo', payload })}
            placeholder={i18nKeys.LEAVE_MEMO_PLACEHOLDER}
            readOnly={isLocked}
            value={memo}
          />
        </FieldRow>
      )}
    </FieldGroup>
  );
}

const styles = StyleSheet.create({ reason: { flexShrink: 1 } });
