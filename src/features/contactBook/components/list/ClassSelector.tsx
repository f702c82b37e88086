/*
 * Narrows the class selector to grades that use the contact book and copies the resulting choice
 * to the store as class ids. ClassSelector waits for the grade settings, then mounts Selector with
 * them. Selector reads the choice through a ref, since the selector component keeps it, and
 * dispatches it whenever something that may alter it has changed.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { ChooseRow } from '@/components/selectors/ChooseRow';
import {
  getClassIds,
  SingleClassSelector,
  type SingleClassSelectorHandle,
} from '@/components/selectors/ClassSelector';
import { type CocItem, useGradesAndCourseTypeQuery } from '@/core/records/classes';
import { contactBookSlice, useDispatch, useSelector } from '@/core/store';
import { i18nKeys } from '@/i18n';
import { useContactBookGradeSettingQuery } from '../../queries';
import type { ContactBookGradeSetting } from '../../types';

/** Leaves out the classes whose grade has no contact book. */
const filterClasses =
  (settings: readonly ContactBookGradeSetting[]) => (list: readonly CocItem[]) =>
    list.filter((item) => {
      // Items that are not classes, and classes without a grade, stay in the list. A class whose
      // grade has no setting is left out, just like one whose setting has isUsed false.
      const grade = item.type === 'class' ? item.grade : undefined;
      return !grade || settings.some(({ gradeId, isUsed }) => gradeId === grade.id && isUsed);
    });

/** Chooses whose pages the lists show: a class, or all that have a contact book. */
export function ClassSelector() {
  const { data: settings, isFetching } = useContactBookGradeSettingQuery();
  // Shown before it knows the classes, the selector would forget which one the teacher had chosen.
  if (settings) return <Selector settings={settings} />;
  return (
    <ChooseRow
      containerStyle={styles.row}
      disabled={!isFetching}
      isLoading={isFetching}
      label={i18nKeys.LABEL_CLASS_SELECTOR}
    />
  );
}

function Selector({ settings }: { settings: ContactBookGradeSetting[] }) {
  const selector = useRef<SingleClassSelectorHandle>(null);
  const dispatch = useDispatch();
  const stored = useSelector((state) => state.classes.selected);
  const { isFetching } = useGradesAndCourseTypeQuery({ includeClassType0: true });

  // As an effect event it stays out of the dependencies below. While the selector has no choice to
  // give, nothing is dispatched and the store keeps its ids.
  const readChoice = useEffectEvent(() => {
    const selected = selector.current?.getSelectedCoc();
    if (selected) dispatch(contactBookSlice.actions.setSelectedClassIds(getClassIds(selected)));
  });
  // The callback reads none of these values itself; they are listed as signals that the choice may
  // differ. The effect runs after the commit, when the ref is attached.
  useEffect(() => readChoice(), [stored, isFetching, settings]);

  return (
    <SingleClassSelector
      ref={selector}
      filterDataList={filterClasses(settings)}
      includeClassType0
      mode="class"
    />
  );
}

const styles = StyleSheet.create({ row: { paddingHorizontal: 16, paddingVertical: 10 } });
