import { StyleSheet, View } from 'react-native';
import type { DaycareStageKey } from '@/common/constant';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { i18nKeys, useTranslate } from '@/i18n';
import type { KidStage } from '../../types';
import { ChoiceRow } from '../ChoiceRow';
import { Chop } from '../Chop';
import { RowWrapper } from '../RowWrapper';

interface TextRowProps {
  /** A text key. */
  label: string;
  text?: string | null;
}

/** A long text below its name. */
export const VoiceInfo = ({ label, text }: TextRowProps) => (
  <RowWrapper isBelow label={label} value={text} />
);

/** A short text beside its name. */
export const ClassInfo = ({ label, text }: TextRowProps) => (
  <RowWrapper label={label} value={text} />
);

interface StageInfoProps {
  stageList: KidStage[];
  stageKey: DaycareStageKey;
  onChangeStageKey: (stageKey: DaycareStageKey) => void;
}

/** Leads to the kid's other records. */
export const StageInfo = ({ stageList, stageKey, onChangeStageKey }: StageInfoProps) => (
  <ChoiceRow
    label={i18nKeys.DAYCARE_STAGE_STAGE_LABEL}
    onChange={onChangeStageKey}
    options={stageList.map((stage) => ({ value: stage.stageKey, label: stage.stageName }))}
    value={stageKey}
  />
);

export function YearInfo({ year }: { year: number }) {
  const translate = useTranslate();
  return (
    <ClassInfo
      label={i18nKeys.DAYCARE_DETAIL_TITLE_YEAR}
      text={`${year}${translate(i18nKeys.DAYCARE_STAGE_YEAR_LABEL)}`}
    />
  );
}

interface ChopInfoProps {
  label: string;
  name?: string | null;
  chopUrl?: string | null;
  isPrintChop?: number;
}

/** Who signs the record, and with which seal. */
export const ChopInfo = ({ label, name, chopUrl, isPrintChop }: ChopInfoProps) => (
  <RowWrapper label={label}>
    <View style={styles.signature}>
      <Text style={styles.name}>{name ?? ''}</Text>
      {!!isPrintChop && <Chop chopUrl={chopUrl} size={44} />}
    </View>
  </RowWrapper>
);

/** Ends the last card. */
export const DoneInfo = ({ label, isDone }: { label: string; isDone: boolean }) => (
  <RowWrapper label={label}>
    <Icon
      color={isDone ? colors.ui.primary : undefined}
      name={isDone ? 'zp-confirm1' : 'zp-confirm2'}
      size={font.size.xxl}
    />
  </RowWrapper>
);

const styles = StyleSheet.create({
  signature: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flexShrink: 1, lineHeight: font.size.m * 1.6 },
});
