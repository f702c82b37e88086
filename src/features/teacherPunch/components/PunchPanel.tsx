import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { type TeacherPunchActionTypeEnum, TeacherPunchMethod } from '@/common/constant';
import { column } from '@/components/tokens';
import { Background } from './Background';
import { PunchSubmit, type PunchSubmitProps } from './panel/PunchSubmit';
import { PunchSuccessPage } from './success/PunchSuccessPage';

/** The punches on a phone, and what follows one. */
export function PunchPanel(props: Pick<PunchSubmitProps, 'punchType' | 'onBeforePunch'>) {
  const [punchedAction, setPunchedAction] = useState<TeacherPunchActionTypeEnum>();
  if (punchedAction !== undefined) return <PunchSuccessPage punchActionType={punchedAction} />;
  return (
    <Background>
      <ScrollView contentContainerStyle={column.form}>
        <PunchSubmit {...props} containerStyle={styles.card} onPunchSuccess={setPunchedAction} />
      </ScrollView>
    </Background>
  );
}

/** Shows only while nobody knows how the institution punches, and then has no buttons yet. */
export const RemotePunch = () => <PunchPanel punchType={TeacherPunchMethod.Remote} />;

const styles = StyleSheet.create({
  card: { marginHorizontal: 24, marginVertical: 16, paddingVertical: 20 },
});
