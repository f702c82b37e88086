import type { ClassItem, ClubItem } from '@/core/records/classes';
import { getClassIds, getClubIds, getSelectedCoc } from './selectedCoc';
import { buildSingleClassSelectorItemList } from './selectorItems';

const code = '1';
const toClass = (id: number, name: string, classType = 1): ClassItem => {
  return { type: 'class', id, name, code, classType, gradeId: 1 };
};
const toClub = (id: number, name: string): ClubItem => {
  return { type: 'club', id, name, code, courseTypeId: 1, isYearClub: 1, kidClubCode: code };
};

const wholeGrade = toClass(9, '3歳児', 0);
const bears = toClass(1, 'くま組');
const football = toClub(1, 'サッカー');
const cocList = [wholeGrade, bears, toClass(0, '?'), football, toClub(0, '?')];

test.each([
  ['default', ['all 0 8', '(class 0)', 'class 1 5', '(club 0)', 'club 1 0', 'notInGrade -2 2']],
  ['class', ['all 0 8', '(class 0)', 'class 1 5', 'notInGrade -2 2']],
  ['club', ['all 0 8', '(club 0)', 'club 1 0', 'notInGrade -2 2']],
  ['classWithoutRoot', ['(class 0)', 'class 1 5']],
  ['cocWithoutRoot', ['(class 0)', 'class 1 5', '(club 0)', 'club 1 0']],
] as const)('the rows of the mode "%s", with their counts', (mode, expected) => {
  const cocBadge = { total: 8, classBadgeMap: { 1: 5 }, notInGrade: 2 };
  const build = (dataList: typeof cocList) =>
    buildSingleClassSelectorItemList({ dataList, cocBadge, mode, showNotInGrade: true });
  const rows = build(cocList).map(({ type, id, badge, selectable }) =>
    selectable ? `${type} ${id} ${badge}` : `(${type} ${id})`,
  );
  expect(rows).toEqual(expected);
  expect(build([wholeGrade])).toEqual([]);
});

test.each([
  { type: 'class', id: 1, name: 'くま組', classIds: [1], clubIds: [] },
  { type: 'club', id: 1, name: 'サッカー', classIds: [], clubIds: [1] },
  { type: 'notInGrade', id: -2, name: 'x', classIds: [-2], clubIds: [] },
  { type: 'all', id: 0, name: 'x', classIds: [9, 1, 0], clubIds: [1, 0] },
  { gone: true, type: 'class', id: 77, name: 'x', classIds: [9, 1, 0], clubIds: [1, 0] },
] as const)('the selection of $type $id', ({ type, id, name, classIds, clubIds, ...rest }) => {
  const selected = getSelectedCoc({ id, cocType: type, cocList, name: 'x' });
  expect(selected).toMatchObject({ type: 'gone' in rest ? 'all' : type, id, name });
  expect([getClassIds(selected), getClubIds(selected)]).toEqual([classIds, clubIds]);
});
