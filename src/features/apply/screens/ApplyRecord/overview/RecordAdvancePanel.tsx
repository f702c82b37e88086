/*
 * Shows what a group lets parents fill in: the time windows first, then rows that depend on the
 * category, and the remark last. An extended day care adds the snack, lunch the meal and the milk,
 * an extra classroom its choices. Another category has just the windows and the remark.
 */
import { StyleSheet, View } from 'react-native';
import { ApplyCategoryType } from '@/common/constant';
import { FieldGroup, FieldRow } from '@/components/Card';
import { i18nKeys } from '@/i18n';
import { FlagRow } from '../../../components/FlagRow';
import { ValueBlock } from '../../../components/ValueBlock';
import type { ApplyGroup } from '../../../types';
import { getTimeWindows } from './timeWindows';

/** What parents can choose when they apply. */
export function RecordAdvancePanel({ group }: { group: ApplyGroup }) {
  const { applyCategoryType: type, detail } = group;
  // The texts themselves are the keys, so the labels of the windows and the choices of the
  // classroom must each be unique in their list. If extraClassroom is missing, its row stays, with
  // the label and no choices.
  return (
    <FieldGroup>
      {getTimeWindows(group).map(({ label, text }) => (
        <FieldRow key={label} label={label}>
          <ValueBlock>{text}</ValueBlock>
        </FieldRow>
      ))}
      {type === ApplyCategoryType.ExtendDaycare && (
        <FlagRow label={i18nKeys.APPLY_MANAGEMENT_DETAIL_SNACK_LABEL} value={detail.snack} />
      )}
      {type === ApplyCategoryType.LunchApply && (
        <>
          <FlagRow label={i18nKeys.APPLY_MANAGEMENT_DETAIL_EAT_LABEL} value={detail.eatSurvey} />
          <FlagRow label={i18nKeys.APPLY_MANAGEMENT_DETAIL_MILK_LABEL} value={detail.milkSurvey} />
        </>
      )}
      {type === ApplyCategoryType.ExtraClassroom && (
        <FieldRow label={i18nKeys.APPLY_MANAGEMENT_DETAIL_EXTEND_CLASS_LABEL}>
          <View style={styles.choices}>
            {detail.extraClassroom?.map((choice) => (
              <ValueBlock key={choice}>{choice}</ValueBlock>
            ))}
          </View>
        </FieldRow>
      )}
      <FlagRow label={i18nKeys.APPLY_MANAGEMENT_APPLY_REMARK_LABEL} value={detail.remark} />
    </FieldGroup>
  );
}

const styles = StyleSheet.create({
  choices: { flexDirection: 'row', flexWrap: 'wrap', flexShrink: 1, gap: 8 },
});
