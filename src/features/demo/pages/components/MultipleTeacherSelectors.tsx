import { useState } from 'react';
import { MultipleTeacherSelector } from '@/components/selectors/TeacherSelectors';
import type { InstitutionTeacher } from '@/core/records/staff';
import { DemoPage } from '../../components/DemoPage';
import { DemoSection } from '../../components/DemoSection';

const sampleTeacher = {
  id: 1,
  name: 'custom',
  email: 'custom@hidamari.example',
  officialName: '',
  furiGana: '',
  phone: '',
  isWithdraw: false,
  code: 1,
  withdrawDate: '',
  type: 1,
};

export function MultipleTeacherSelectors() {
  const [first, setFirst] = useState<InstitutionTeacher[]>([]);
  const [second, setSecond] = useState<InstitutionTeacher[]>([sampleTeacher]);
  return (
    <DemoPage title="multiple teacher selector">
      <DemoSection isFlush>
        <MultipleTeacherSelector onSelectedChange={setFirst} selected={first} showResult />
      </DemoSection>
      <DemoSection caption="自定义label" isFlush>
        <MultipleTeacherSelector
          chooseRowLabel={`教师选择： ${second.map(({ name }) => name).join(' | ')}`}
          onSelectedChange={setSecond}
          selected={second}
        />
      </DemoSection>
    </DemoPage>
  );
}
