import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { createRef, useState, type ReactElement, type Ref } from 'react';
import { nursery, renderWithApp, signIn } from '@/testing/nursery';
import {
  MultipleTeacherSelector,
  MultipleTeacherTeamSelector,
  type SelectedTeachersHandle,
} from './TeacherSelectors';

const own = nursery.data.teachers.filter(({ institutionId }) => institutionId === 301);
const support = own.find(({ type }) => type > 1);
const [ann, ben, cem, former] = own.filter(({ type }) => type <= 1);
if (!ann || !ben || !cem || !former || !support) throw new Error('The nursery has too few staff.');

async function open(selector: (ref: Ref<SelectedTeachersHandle>) => ReactElement) {
  const ref = createRef<SelectedTeachersHandle>();
  await signIn();
  await renderWithApp(selector(ref));
  await waitFor(() => expect(screen.getByRole('button', { busy: false })).toBeTruthy());
  return () => ref.current?.getSelectedTeacher().map(({ id }) => id);
}

test('teams give each of their present members once, without support accounts', async () => {
  former.isWithdraw = true;
  nursery.data.teams = [
    { id: 1, institutionId: 301, name: 'A', teacherIds: [ben.id, support.id, ann.id] },
    { id: 2, institutionId: 301, name: 'B', teacherIds: [former.id] },
    { id: 3, institutionId: 301, name: 'C', teacherIds: [ann.id, cem.id] },
  ];
  function Teams({ selector }: { selector: Ref<SelectedTeachersHandle> }) {
    const [teams, setTeams] = useState<{ id: number }[]>([]);
    return (
      <MultipleTeacherTeamSelector onSelectedChange={setTeams} ref={selector} selected={teams} />
    );
  }
  const getChosen = await open((ref) => <Teams selector={ref} />);
  expect(getChosen()).toEqual([]);
  await userEvent.press(screen.getByRole('button'));
  await userEvent.press(await screen.findByRole('checkbox', { name: /すべて/ }));
  await userEvent.press(screen.getByRole('button', { name: 'OK' }));
  expect(getChosen()).toEqual([ben.id, ann.id, cem.id]);
});

test('staff who have joined just now can be chosen', async () => {
  await open((ref) => <MultipleTeacherSelector onSelectedChange={() => {}} ref={ref} />);
  nursery.data.teachers.push({ ...ann, id: 99_998, name: '新井 空' });
  await userEvent.press(screen.getByRole('button'));
  expect(await screen.findByRole('checkbox', { name: /新井 空/ })).toBeVisible();
});

test('staff who have left the list are not given any more', async () => {
  const getChosen = await open((ref) => (
    <MultipleTeacherSelector
      onSelectedChange={() => {}}
      ref={ref}
      selected={[cem, { ...ann, id: 99_999 }, ann]}
    />
  ));
  expect(getChosen()).toEqual([ann.id, cem.id]);
});
