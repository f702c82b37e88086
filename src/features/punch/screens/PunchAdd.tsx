import { useState } from 'react';
import type { PunchType } from '@/common/constant';
import { Failure } from '@/components/LoadState';
import { SafeAreaView } from '@/components/SafeAreaView';
import { ScreenHeader } from '@/components/ScreenHeader';
import { useRouteParams } from '@/core/navigation';
import { i18nKeys } from '@/i18n';
import { AddCard } from '../components/add/AddCard';
import { PunchAddCompleted } from '../components/add/PunchAddCompleted';
import { PunchAddMain } from '../components/add/PunchAddMain';
import { PunchBackground } from '../components/PunchBackground';
import { usePunchSound } from '../localSetting';
import { usePunchRelatedKids } from '../queries';

/** A kid that was chosen on the kiosk, with its siblings. */
export function PunchAdd() {
  const { kid } = useRouteParams<'punchAdd'>();
  const { data: relatedKids, error, refetch } = usePunchRelatedKids(kid);
  const playSound = usePunchSound();
  const [selectedPunchType, setSelectedPunchType] = useState<PunchType>();
  const [isCompleted, setAddCompleted] = useState(false);

  return (
    <SafeAreaView>
      <ScreenHeader
        onGoBackPress={() => {
          if (isCompleted) playSound();
        }}
        title={i18nKeys.QK_PUNCH}
      />
      <PunchBackground>
        {error && !relatedKids && (
          <AddCard>
            <Failure error={error} onRetry={refetch} />
          </AddCard>
        )}
        {relatedKids &&
          (isCompleted && selectedPunchType ? (
            <PunchAddCompleted {...{ relatedKids, selectedPunchType }} />
          ) : (
            <PunchAddMain {...{ relatedKids, setSelectedPunchType, setAddCompleted }} />
          ))}
      </PunchBackground>
    </SafeAreaView>
  );
}
