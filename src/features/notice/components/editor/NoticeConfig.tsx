import { StyleSheet, View } from 'react-native';
import { FieldGroup, fieldRowStyle, SwitchRow } from '@/components/Card';
import { Icon } from '@/components/Icon';
import { Picker } from '@/components/pickers/Picker';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { i18nKeys } from '@/i18n';
import { EMAIL_RANGES } from '../../options';
import { type NoticeEmailRange, NoticeImportance } from '../../types';
import { LabelSelector } from './LabelSelector';

const EmailRangeLabel = ({ rangeType }: { rangeType: NoticeEmailRange }) => (
  <View style={fieldRowStyle}>
    <Icon color={colors.icon.primary} name="zt-send-notification" size={font.size.xl} />
    <Text style={styles.range}>{EMAIL_RANGES.find(({ value }) => value === rangeType)?.label}</Text>
    <Icon color={colors.icon.primary} name="zp-caret-down" size={font.size.l} />
  </View>
);

interface NoticeConfigProps {
  importance: NoticeImportance;
  onImportanceChange: (importance: NoticeImportance) => void;
  rangeType: NoticeEmailRange;
  onRangeTypeChange: (rangeType: NoticeEmailRange) => void;
  labelIds: readonly number[];
  onLabelChange: (labelIds: number[]) => void;
}

export const NoticeConfig = ({
  importance,
  onImportanceChange,
  rangeType,
  onRangeTypeChange,
  labelIds,
  onLabelChange,
}: NoticeConfigProps) => (
  <FieldGroup>
    <SwitchRow
      label={i18nKeys.NOTICE_IMPORTANCE_URGENT}
      onChange={(isUrgent) =>
        onImportanceChange(isUrgent ? NoticeImportance.Urgent : NoticeImportance.Normal)
      }
      value={importance === NoticeImportance.Urgent}
    />
    <Picker
      customLabelComponent={<EmailRangeLabel rangeType={rangeType} />}
      onOk={(value) => {
        if (value !== undefined) onRangeTypeChange(value);
      }}
      options={EMAIL_RANGES}
      selectedValue={rangeType}
    />
    <LabelSelector onOk={onLabelChange} selectedLabelIds={labelIds} />
  </FieldGroup>
);

const styles = StyleSheet.create({
  range: { flex: 1 },
});
