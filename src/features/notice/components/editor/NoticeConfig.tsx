import { StyleSheet, View } from 'react-native';
import { FieldGroup, fieldRowStyle, SwitchRow } from '@/components/Card';
import { Icon } from '@/components/Icon';
import { Picker } from '@/components/pickers/Picker';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { i18nKeys } from '@/i18n';
import { type NoticeFormProps, withImportance } from '../../form/noticeForm';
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

export const NoticeConfig = ({
  form: { importance, rangeType, labelIds },
  change,
}: NoticeFormProps) => (
  <FieldGroup>
    <SwitchRow
      label={i18nKeys.NOTICE_IMPORTANCE_URGENT}
      onChange={(isUrgent) =>
        change(withImportance(isUrgent ? NoticeImportance.Urgent : NoticeImportance.Normal))
      }
      value={importance === NoticeImportance.Urgent}
    />
    <Picker
      customLabelComponent={<EmailRangeLabel rangeType={rangeType} />}
      onOk={(value) => {
        if (value !== undefined) change({ rangeType: value });
      }}
      options={EMAIL_RANGES}
      selectedValue={rangeType}
    />
    <LabelSelector onOk={(ids) => change({ labelIds: ids })} selectedLabelIds={labelIds} />
  </FieldGroup>
);

const styles = StyleSheet.create({
  range: { flex: 1 },
});
