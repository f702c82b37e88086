import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Functionality } from '@/common/constant';
import { readId } from '@/common/numbers';
import { SafeAreaView } from '@/components/SafeAreaView';
import { ScreenHeader } from '@/components/ScreenHeader';
import { TabView } from '@/components/TabView';
import { Text } from '@/components/Text';
import { colors, column } from '@/components/tokens';
import { useRouteParams } from '@/core/navigation';
import { useLightKid } from '@/core/records/kids';
import { useFuncPermission } from '@/core/teacher';
import { i18nKeys } from '@/i18n';
import { CommentRelationList } from '../components/CommentRelationList';
import { KidDetailHeader } from '../components/KidDetailHeader';
import { LeaveRelationList } from '../components/LeaveRelationList';

const tabs = [
  {
    key: 'leave',
    title: i18nKeys.KID_MANAGEMENT_TAB_LEAVE,
    right: Functionality.欠席連絡,
    refusal: i18nKeys.KID_LEAVE_NOT_ALLOW_CONTENT,
    List: LeaveRelationList,
  },
  {
    key: 'comment',
    title: i18nKeys.KID_MANAGEMENT_TAB_COMMENT,
    right: Functionality.メッセージ,
    refusal: i18nKeys.KID_COMMENT_NOT_ALLOW_CONTENT,
    List: CommentRelationList,
  },
];

/** What the parents of a kid have sent. */
export function KidCommunication() {
  const kidId = readId(useRouteParams<'kidCommunication'>().kidId) ?? 0;
  const [index, setIndex] = useState(0);
  const { data: kid } = useLightKid(kidId);
  return (
    <SafeAreaView style={styles.screen}>
      <ScreenHeader title={i18nKeys.KID_MANAGEMENT_TITLE_CONTACT} />
      <View style={styles.kid}>
        <KidDetailHeader kid={kid} />
      </View>
      <TabView
        navigationState={{ index, routes: tabs }}
        onIndexChange={setIndex}
        renderScene={({ route }) => <Tab kidId={kidId} tab={route} />}
      />
    </SafeAreaView>
  );
}

function Tab({ kidId, tab }: { kidId: number; tab: (typeof tabs)[number] }) {
  const { right, refusal, List } = tab;
  const [mayRead] = useFuncPermission([right]);
  return mayRead ? <List kidId={kidId} /> : <Text style={styles.refusal}>{refusal}</Text>;
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colors.background.secondary },
  kid: { ...column.page, padding: 16 },
  refusal: { padding: 24, color: colors.text.secondary, textAlign: 'center' },
});
