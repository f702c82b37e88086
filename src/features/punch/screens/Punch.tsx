import { useState } from 'react';
import { Dropdown } from '@/components/Dropdown';
import { lazyPart, usePreload } from '@/components/lazyScreen';
import { SafeAreaView } from '@/components/SafeAreaView';
import { ScreenHeader } from '@/components/ScreenHeader';
import { TabView } from '@/components/TabView';
import { i18nKeys } from '@/i18n';
import { PunchMethod } from '../components/PunchMethod';
import {
  PunchStatus,
  PunchStatusFilterContext,
  type PunchStatusItem,
} from '../components/records/punchStatus';
import { useLeavePunch } from '../useLeavePunch';

const PunchRecord = lazyPart(() =>
  import('../components/records/PunchRecord').then((it) => it.PunchRecord),
);

const routes = [
  { key: 'method', title: i18nKeys.PUNCH_METHOD },
  { key: 'record', title: i18nKeys.PUNCH_RECORD },
];
const renderScene = ({ route }: { route: { key: string } }) =>
  route.key === 'method' ? <PunchMethod /> : <PunchRecord />;

/** The staff's way to the kiosk at the door, and to what was punched there. */
export function Punch() {
  usePreload(PunchRecord);
  const [index, setIndex] = useState(0);
  const [status, setStatus] = useState<PunchStatusItem>(PunchStatus[0]);
  const leave = useLeavePunch();
  return (
    <SafeAreaView>
      <ScreenHeader
        isGoBack={false}
        onGoBackPress={leave}
        rightComponent={
          index === 1 && (
            <Dropdown data={PunchStatus} initSelected={status} onItemPress={setStatus} />
          )
        }
        sideWidth={100}
        title={i18nKeys.QK_PUNCH}
      />
      <PunchStatusFilterContext value={status}>
        <TabView
          navigationState={{ index, routes }}
          onIndexChange={setIndex}
          renderScene={renderScene}
        />
      </PunchStatusFilterContext>
    </SafeAreaView>
  );
}
