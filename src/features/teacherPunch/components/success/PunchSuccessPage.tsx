import { ScrollView, StyleSheet } from 'react-native';
import type { TeacherPunchActionTypeEnum } from '@/common/constant';
import { MainButton } from '@/components/Button';
import { colors, column } from '@/components/tokens';
import { useNavigation } from '@/core/navigation';
import { useTeacherQuery } from '@/core/teacher';
import { i18nKeys } from '@/i18n';
import { Background } from '../Background';
import { PunchSuccess } from './PunchSuccess';

interface PunchSuccessPageProps {
  punchActionType: TeacherPunchActionTypeEnum;
}

/** What a phone shows after the punch. */
export function PunchSuccessPage({ punchActionType }: PunchSuccessPageProps) {
  const navigation = useNavigation();
  const { data: teacher } = useTeacherQuery();
  return (
    <Background>
      <ScrollView contentContainerStyle={column.form}>
        <PunchSuccess
          containerStyle={styles.card}
          punchTeacher={teacher}
          punchType={punchActionType}
        />
        <MainButton
          containerStyle={styles.ok}
          onPress={() => navigation.navigate('rootTabs')}
          title={i18nKeys.QK_OK}
        />
      </ScrollView>
    </Background>
  );
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 20,
    paddingTop: 20,
    paddingBottom: 70,
    borderRadius: 8,
    backgroundColor: colors.background.primary,
  },
  // Stands in the room that the card leaves at its foot.
  ok: { alignSelf: 'center', width: 250, marginTop: -80 },
});
