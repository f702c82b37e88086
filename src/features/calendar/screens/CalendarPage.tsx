import { StyleSheet } from 'react-native';
import { Functionality } from '@/common/constant';
import { SafeAreaView } from '@/components/SafeAreaView';
import { ScreenHeader } from '@/components/ScreenHeader';
import { Text } from '@/components/Text';
import { useContextQuery, useFuncPermission } from '@/core/teacher';
import { i18nKeys } from '@/i18n';
import { SchoolCalendar } from '../components/SchoolCalendar';

export function CalendarPage() {
  const [isAllowed] = useFuncPermission([Functionality['園の予定_閲覧']]);
  // Until the permissions are there, nobody is refused.
  const { isLoading } = useContextQuery();
  return (
    <SafeAreaView isBottomTabScreen>
      <ScreenHeader leftComponent={null} title={i18nKeys.QK_TAB_CALENDAR} />
      {isAllowed && <SchoolCalendar />}
      {!isAllowed && !isLoading && (
        <Text style={styles.refusal}>{i18nKeys.QK_NOT_ALLOW_CONTENT}</Text>
      )}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ refusal: { marginTop: 10, textAlign: 'center' } });
