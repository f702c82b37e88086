import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { usePreload } from '@/components/lazyScreen';
import { SafeAreaView } from '@/components/SafeAreaView';
import { HeaderIcon, ScreenHeader } from '@/components/ScreenHeader';
import { TabView, useTabIndex } from '@/components/TabView';
import { colors } from '@/components/tokens';
import { useNavigation, useRouteParams } from '@/core/navigation';
import { IMAGE_MAX_COUNT } from '@/features/album';
import type { FileSelectorHandle } from '@/features/files';
import { i18nKeys } from '@/i18n';
import { DraftList, SendedList } from '../components/list/lists';
import { MomentFileSelector } from '../components/media/MomentFileSelector';
import { MomentDetail } from '../routes';
import { useMomentRights } from '../useMomentRights';

const tabs = [
  { key: 'sended', title: i18nKeys.MOMENT_LIST_TAB_SENT, Scene: SendedList },
  { key: 'draft', title: i18nKeys.MOMENT_LIST_TAB_DRAFT, Scene: DraftList },
];

/** Photos and videos of the day, for the families to see. */
export function Moment() {
  const navigation = useNavigation();
  const { canCreate } = useMomentRights();
  const params = useRouteParams<'moment'>();
  const [index, setIndex] = useTabIndex(params, tabs, params.initTab?.toLowerCase());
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
