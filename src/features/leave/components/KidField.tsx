import { StyleSheet } from 'react-native';
import { FieldRow } from '@/components/Card';
import { KidSelector } from '@/components/selectors/KidSelector';
import { colors } from '@/components/tokens';
import type { CocKid } from '@/core/records/classes';
import type { LeaveRecord } from '@/core/records/leave';
import { formatBracketText } from '@/core/texts';
import { i18nKeys } from '@/i18n';
import type { LeaveEditorState } from '../leaveReducer';

interface KidFieldProps {
  selected: LeaveEditorState['selected'];
  /** The leave contact that is shown; its kid stays. */
  leave?: LeaveRecord;
  /** Only for a new contact. */
  onChange?: (kid: CocKid) => void;
}

export function KidField({ selected: { kidId, kidName, kid }, leave, onChange }: KidFieldProps) {
  if (!onChange) {
    const others = [leave?.kidNickName, leave?.class].filter(Boolean).map(formatBracketText);
    return <FieldRow label={i18nKeys.LEAVE_LABEL_STUDENT} value={kidName + others.join(',')} />;
  }
  return (
    <KidSelector
      chooseRowLeftTextStyle={styles.label}
      chooseRowStyle={styles.row}
      containerStyle={styles.frame}
      label={i18nKeys.LEAVE_LABEL_STUDENT}
      onSelectedChange={(chosen) => {
        if (chosen) onChange(chosen);
      }}
      required
      selected={kid}
      showRequired={kidId === 0}
      singleSelect
      singleSelectDisplayName={kidName}
    />
  );
}

const styles = StyleSheet.create({
  frame: {
    marginLeft: 15,
    paddingRight: 15,
    borderBottomWidth: 1,
    borderBottomColor: colors.line.secondary,
  },
  row: { paddingHorizontal: 0, borderTopWidth: 0, borderBottomWidth: 0 },
  label: { color: colors.text.secondary },
});
