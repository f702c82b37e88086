import { useEffect, useRef, useState } from 'react';
import {
  MultipleTeacherTeamSelector,
  type SelectedTeachersHandle,
} from '@/components/selectors/TeacherSelectors';
import { Text } from '@/components/Text';
import type { TeacherTeam } from '@/core/records/staff';
import { DemoPage } from '../../components/DemoPage';
import { DemoSection } from '../../components/DemoSection';

export function MultipleTeacherTeamSelectors() {
  const [teams, setTeams] = useState<TeacherTeam[]>([]);
  const [names, setNames] = useState<string[]>([]);
  const selector = useRef<SelectedTeachersHandle>(null);
  useEffect(() => {
    const teachers = selector.current?.getSelectedTeacher() ?? [];
    setNames(teachers.map(({ name }) => name));
  }, [teams]);
  return (
    <DemoPage title="multiple teacher team selector">
      <DemoSection isFlush>
        <MultipleTeacherTeamSelector
          onSelectedChange={setTeams}
          ref={selector}
          selected={teams}
          showResult
        />
      </DemoSection>
      <DemoSection>
        <Text>{`teacherTeam 包含以下教职员（${names.length}位）:`}</Text>
        <Text>{JSON.stringify(names)}</Text>
      </DemoSection>
    </DemoPage>
  );
}
