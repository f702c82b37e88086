import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { usePreload } from '@/components/lazyScreen';
import { SafeAreaView } from '@/components/SafeAreaView';
import { HeaderIcon, ScreenHeader } from '@/components/ScreenHeader';
import { TabView } from '@/components/TabView';
import { colors } from '@/components/tokens';
import { useNavigation, useRouteParams } from '@/core/navigation';
import { IMAGE_MAX_COUNT } from '@/features/album';
import type { FileSelectorHandle } from '@/features/files';
import { i18nKeys } from '@/i18n';
import { DraftList, SendedList } from '../components/list/lists';
import { MomentFileSelector } from '../components/media/MomentFileSelector';
import { MomentDetail, type MomentTab } from '../routes';
import { useMomentRights } from '../useMomentRights';

const tabs = [
  { key: 'sended', title: i18nKeys.MOMENT_LIST_TAB_SENT, Scene: SendedList },
  { key: 'draft', title: i18nKeys.MOMENT_LIST_TAB_DRAFT, Scene: DraftList },
];

const indexOf = (tab?: MomentTab) => (tab === 'Draft' ? 1 : 0);

/** The tab at which the screen stands: one that it is led to takes the place of the user's. */
function useTabIndex() {
  const { initTab, timeUpdateInitTab } = useRouteParams<'moment'>();
  const [shown, setShown] = useState({ initTab, timeUpdateInitTab, index: indexOf(initTab) });
  const isLed = initTab !== shown.initTab || timeUpdateInitTab !== shown.timeUpdateInitTab;
  // Whoever comes back without a word stays where the user was.
  if (initTab && isLed) setShown({ initTab, timeUpdateInitTab, index: indexOf(initTab) });
  return [shown.index, (index: number) => setShown({ ...shown, index })] as const;
}

/** Photos and videos of the day, for the families to see. */
export function Moment() {
  const navigation = useNavigation();
  const { canCreate } = useMomentRights();
  const [index, setIndex] = useTabIndex();
  const selector = useRef<FileSelectorHandle>(null);
  usePreload(MomentDetail);
  return (
    <SafeAreaView style={styles.screen}>
      <ScreenHeader
        rightComponent={
          canCreate && (
            <HeaderIcon
              accessibilityLabel={i18nKeys.QK_CREATE}
              name="zt-add"
              onPress={() => selector.current?.open()}
            />
          )
        }
        title={i18nKeys.QK_MOMENT}
      />
      <TabView
        navigationState={{ index, routes: tabs }}
        onIndexChange={setIndex}
        renderScene={({ route: { Scene } }) => <Scene />}
      />
      <MomentFileSelector
        clearFilterWhenOpenSelector
        maxPhotos={IMAGE_MAX_COUNT}
        photoCallback={(images) => navigation.navigate('momentUpsert', { images })}
        ref={selector}
        videoCallback={(videos) => navigation.navigate('momentUpsert', { videos })}
      />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ screen: { backgroundColor: colors.background.secondary } });
