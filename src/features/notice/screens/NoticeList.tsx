import { StyleSheet, View } from 'react-native';
import { HeaderTitle } from '@/components/HeaderTitle';
import { Icon } from '@/components/Icon';
import { usePreload } from '@/components/lazyScreen';
import { SafeAreaView } from '@/components/SafeAreaView';
import { HeaderIcon, ScreenHeader } from '@/components/ScreenHeader';
import { TabBar, type TabBarProps, TabView, useTabIndex } from '@/components/TabView';
import { colors, font } from '@/components/tokens';
import { useNavigation, useRouteParams } from '@/core/navigation';
import { i18nKeys } from '@/i18n';
import { NoticeTabView } from '../components/NoticeTabView';
import { useOverdueNoticeIdList } from '../queries';
import { NoticeDetail } from '../routes';
import { NOTICE_TABS, NoticeListTabKeyEnum } from '../tabs';
import { useNoticeCtx } from '../useNoticeCtx';
import { useNoticeGuide } from '../useNoticeGuide';

type Tab = Pick<(typeof NOTICE_TABS)[number], 'key' | 'title'> & { showCustomBadge: boolean };

function GuidedTabBar(props: TabBarProps<Tab>) {
  const { TourGuideZone } = useNoticeGuide();
  return (
    <TourGuideZone id="tabs">
      <TabBar {...props} />
    </TourGuideZone>
  );
}

/** The letters of the nursery to its families. */
export function NoticeList() {
  const navigation = useNavigation();
  const { permissionCreate } = useNoticeCtx();
  const { TourGuideZone, start } = useNoticeGuide();
  const overdueIds = useOverdueNoticeIdList();
  const params = useRouteParams<'notice'>();
  const [index, setIndex] = useTabIndex(params, NOTICE_TABS, params.initTabKey);
  const tabKey = NOTICE_TABS[index]?.key ?? NoticeListTabKeyEnum.Sent;
  const isOverdueShown = (key: NoticeListTabKeyEnum) =>
    key === NoticeListTabKeyEnum.Scheduled && overdueIds.length > 0;

  usePreload(NoticeDetail);

  return (
    <SafeAreaView style={styles.screen}>
      <ScreenHeader
        centerComponent={<HeaderTitle onGuidePress={start} title={i18nKeys.QK_NOTICE} />}
        rightComponent={
          <View style={styles.right}>
            <TourGuideZone id="search">
              <HeaderIcon
                accessibilityLabel={i18nKeys.QK_PLACEHOLDER_SEARCH_BY_KEYWORD}
                name="zt-search"
                onPress={() => navigation.navigate('noticeSearch', { tabKey })}
              />
            </TourGuideZone>
            {permissionCreate && (
              <TourGuideZone id="add">
                <HeaderIcon
                  accessibilityLabel={i18nKeys.NOTICE_ADD_PAGE_TITLE}
                  name="zt-add"
                  onPress={() => navigation.navigate('noticeUpsert')}
                />
              </TourGuideZone>
            )}
          </View>
        }
      />
      <TabView
        customBadge={
          <Icon
            color={colors.icon.warn}
            name="zp-alert-circle-outline"
            size={font.size.xxl}
            style={styles.overdue}
          />
        }
        navigationState={{
          index,
          routes: NOTICE_TABS.map(({ key, title }): Tab => ({
            key,
            title,
            showCustomBadge: isOverdueShown(key),
          })),
        }}
        onIndexChange={setIndex}
        renderScene={({ route: { key } }) => (
          <NoticeTabView
            isCurrent={key === tabKey}
            overdueIds={isOverdueShown(key) ? overdueIds : undefined}
            tabKey={key}
          />
        )}
        tabBarComponent={GuidedTabBar}
      />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colors.background.secondary },
  // Close to the title: on the smallest phones the tab ends right behind it.
  overdue: { marginTop: -4, marginLeft: -3 },
  right: { flexDirection: 'row', alignItems: 'center' },
});
