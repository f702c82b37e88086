import { screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { Pressable } from 'react-native';
import { nursery, renderWithApp, signIn } from '@/testing/nursery';
import { findAndPress } from '@/testing/press';
import type { MultipleSelectedCoc } from '../ClassSelector';
import { MultipleClassSelector } from '.';

const [chicks, ...otherClasses] = nursery.data.classes.filter((it) => it.institutionId === 301);
const clubs = nursery.data.clubs.filter((it) => it.institutionId === 301);
if (!chicks) throw new Error('The nursery has no class.');
const gone = { ...chicks, id: 1, name: '卒園した組', type: 'class' } as const;
const onlyGone = { isAll: false, classes: [gone], clubs: [] };

/** A form with a button that starts the selection over from a class that is gone. */
async function open(start?: MultipleSelectedCoc) {
  const reports: string[] = [];
  function Form() {
    const [selected, setSelected] = useState(start);
    return (
      <>
        <MultipleClassSelector
          onSelectedChange={(next) => {
            reports.push(`${next.isAll} ${next.classes.length} ${next.clubs.length}`);
            setSelected(next);
          }}
          selected={selected}
          showResult
        />
        <Pressable
          accessibilityRole="button"
          aria-label="reset"
          onPress={() => setSelected(onlyGone)}
        />
      </>
    );
  }
  await signIn();
  await renderWithApp(<Form />);
  await userEvent.press(await screen.findByRole('button', { name: /^クラスの選択/, busy: false }));
  return reports;
}

const tick = (name: string) =>
  userEvent.press(screen.getByRole('checkbox', { name: new RegExp(name) }));

test('one chip stands for everything, until the form replaces the selection', async () => {
  const reports = await open();
  await tick('すべてのクラス');
  await tick('すべてのグループ');
  await findAndPress('OK');
  expect(reports).toEqual([`true ${otherClasses.length + 1} ${clubs.length}`]);
  expect(screen.getAllByRole('button', { name: /削除$/ })).toHaveLength(1);

  await findAndPress('reset');
  await findAndPress('卒園した組 削除');
  expect(reports.at(-1)).toBe('false 0 0');
});

test('a class that has left the list does not make up for one that is not chosen', async () => {
  const classes = [gone, ...otherClasses.map((it) => ({ ...it, type: 'class' as const }))];
  const reports = await open({
    isAll: false,
    classes,
    clubs: clubs.map((it) => ({ ...it, type: 'club' as const })),
  });
  await findAndPress('OK');
  expect(reports).toEqual([`false ${classes.length} ${clubs.length}`]);
});

test('without the list of the classes no choice counts as all of them', async () => {
  nursery.failures.next(
    'GET teacher/getGradesAndCourseTypes/:all{true|false}/:grades{true|false}',
    { status: 500 },
  );
  const reports = await open({
    isAll: false,
    classes: [gone, { ...chicks, type: 'class' }],
    clubs: [],
  });
  await findAndPress('OK');
  await findAndPress(`${gone.name} 削除`);
  await findAndPress(`${chicks.name} 削除`);
  expect(reports).toEqual(['false 2 0', 'false 1 0', 'false 0 0']);
});
