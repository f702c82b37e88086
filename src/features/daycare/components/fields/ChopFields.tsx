import { useState } from 'react';
import type { KidTeacher } from '@/core/records/kids';
import { i18nKeys } from '@/i18n';
import { useKidTeacherList, usePrincipalList } from '../../queries';
import type { ChopType, DaycareModel } from '../../types';
import { useFindChop } from '../../useFindChop';
import { ChopInput } from './ChopInput';
import { ChopModal, type Signature } from './ChopModal';

const signers = {
  principal: {
    label: i18nKeys.DAYCARE_DETAIL_PRINCIPAL,
    maxLength: 30,
    urlField: 'principalChopUrl',
    flagField: 'isPrintPrincipalChop',
  },
  gradeLeader: {
    label: i18nKeys.DAYCARE_DETAIL_GRADELEADER,
    maxLength: 30,
    urlField: 'gradeLeaderChopUrl',
    flagField: 'isPrintGradeLeaderChop',
  },
  deputy: {
    label: i18nKeys.DAYCARE_DETAIL_DEPUTY,
    maxLength: 20,
    urlField: 'deputyChopUrl',
    flagField: 'isPrintDeputyChop',
  },
} as const;
const chopTypes = Object.keys(signers) as ChopType[];

interface ChopFieldsProps {
  model: DaycareModel;
  /** Nobody was named when the record was opened: its seals begin with the kid's own teachers. */
  hasSchoolLeaders: boolean;
  onChange: (members: Partial<DaycareModel>) => void;
}

const signFor = (teacher: KidTeacher): Signature => ({
  name: teacher.name,
  chopUrl: teacher.chopUrl ?? '',
  isPrintChop: true,
});

/** Who signs the record. */
export function ChopFields({ model, hasSchoolLeaders, onChange }: ChopFieldsProps) {
  const { kidId, year } = model;
  const { principalList } = usePrincipalList();
  const { teacherChopList, defaultGradeLeader, defaultDeputy } = useKidTeacherList({
    kidId,
    year,
  });
  const findChop = useFindChop({ year, principalList, teacherChopList });
  const [chopType, setChopType] = useState<ChopType>('principal');
  const [chopVisible, setChopVisible] = useState(false);

  const getSignature = (type: ChopType): Signature => ({
    name: model[type] ?? '',
    chopUrl: model[signers[type].urlField],
    isPrintChop: model[signers[type].flagField] === 1,
  });
  const handleChop = (type: ChopType, { name, chopUrl, isPrintChop }: Signature) =>
    onChange({
      [type]: name,
      [signers[type].urlField]: chopUrl,
      [signers[type].flagField]: isPrintChop ? 1 : 0,
    });
  const defaults = { principal: undefined, gradeLeader: defaultGradeLeader, deputy: defaultDeputy };
  const suggested = hasSchoolLeaders ? defaults[chopType] : undefined;
  return (
    <>
      {chopTypes.map((type) => (
        <ChopInput
          key={type}
          findChop={(name) => findChop(type, name)}
          label={signers[type].label}
          maxLength={signers[type].maxLength}
          onChange={(signature) => handleChop(type, signature)}
          onPress={() => {
            setChopType(type);
            setChopVisible(true);
          }}
          signature={getSignature(type)}
        />
      ))}
      <ChopModal
        findChop={(name) => findChop(chopType, name)}
        label={signers[chopType].label}
        maxLength={signers[chopType].maxLength}
        onClose={() => setChopVisible(false)}
        onOk={(signature) => handleChop(chopType, signature)}
        signature={suggested ? signFor(suggested) : getSignature(chopType)}
        visible={chopVisible}
      />
    </>
  );
}
