import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '@/components/Button';
import type { SingleSelectorModalHandle } from '@/components/selectors/SingleSelectorModal';
import { SingleTeacherSelectorModal } from '@/components/selectors/TeacherSelectors';
import { Switch } from '@/components/Switch';
import { Text } from '@/components/Text';
import type { InstitutionTeacher } from '@/core/records/staff';
import { DemoPage } from '../../components/DemoPage';
import { DemoSection } from '../../components/DemoSection';

const question = '是否在每次打开选择器时设置选中项';

export function SingleTeacherSelectors() {
  const [isMarked, setIsMarked] = useState(false);
  const [teacher, setTeacher] = useState<InstitutionTeacher>();
  const chooser = useRef<SingleSelectorModalHandle>(null);
  return (
    <DemoPage title="教师单选器">
      <DemoSection style={styles.row}>
        <Text style={styles.question}>{question}</Text>
        <Switch accessibilityLabel={question} onValueChange={setIsMarked} value={isMarked} />
      </DemoSection>
      <Button
        onPress={() => chooser.current?.open()}
        title={`click to open...(选中项:${teacher?.name ?? '未选中'})`}
      />
      <SingleTeacherSelectorModal
        onConfirm={setTeacher}
        ref={chooser}
        selected={isMarked ? teacher : undefined}
      />
    </DemoPage>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  question: { flex: 1 },
});
