import { StyleSheet, View } from 'react-native';
import { FieldRow, fieldRowStyle } from '@/components/Card';
import { Icon } from '@/components/Icon';
import { KidAvatar } from '@/components/KidAvatar';
import { KidSelector } from '@/components/selectors/KidSelector';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import type { CocKid } from '@/core/records/classes';
import type { LeaveRecord } from '@/core/records/leave';
import { formatBracketText } from '@/core/texts';
import { i18nKeys } from '@/i18n';
import type { LeaveDraft } from './leaveDraft';

interface KidFieldProps {
  draft: LeaveDraft;
  /** The leave contact that is shown; its kid stays. */
  leave?: LeaveRecord;
  /** Only for a new contact. */
  onChange?: (kid: CocKid) => void;
}

export function KidField({ draft: { kidId, kidName, kid }, leave, onChange }: KidFieldProps) {
  if (!onChange) {
    const others = [leave?.kidNickName, leave?.class].filter(Boolean).map(formatBracketText);
    return <FieldRow label={i18nKeys.LEAVE_LABEL_STUDENT} value={kidName + others.join(',')} />;
  }
  return (
    <KidSelector
      chooseRowRightComponent={
        <View style={styles.choice}>
          {kidId === 0 && <Text style={styles.star}>*</Text>}
          {kid && <KidAvatar avatar={kid.avatar} gender={kid.gender ?? undefined} size={28} />}
          <Text numberOfLines={1} style={styles.name}>
            {kidName}
          </Text>
          <Icon color={colors.icon.primary} name="zp-caret-down" size={font.size.l} />
        </View>
      }
      chooseRowLeftTextStyle={styles.label}
      chooseRowStyle={[fieldRowStyle, styles.row]}
      label={i18nKeys.LEAVE_LABEL_STUDENT}
      onSelectedChange={(chosen) => {
        if (chosen) onChange(chosen);
      }}
      required
      selected={kid}
      singleSelect
    />
  );
}

const styles = StyleSheet.create({
  row: { paddingLeft: 0, borderBottomWidth: 0 },
  label: { color: colors.text.secondary },
  choice: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 6 },
  star: { color: colors.text.error, fontSize: font.size.xl },
  name: { flexShrink: 1 },
});
