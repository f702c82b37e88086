import type { DaycareStageKey } from '@/common/constant';
import { i18nKeys } from '@/i18n';
import { getStageName } from '../../stages';
import { ClassInfo } from '../detail/rows';

/** Which of the kid's records it is: that stays as it is. */
export const StageSelector = ({ stageKey }: { stageKey: DaycareStageKey }) => (
  <ClassInfo label={i18nKeys.DAYCARE_STAGE_STAGE_LABEL} text={getStageName(stageKey)} />
);
