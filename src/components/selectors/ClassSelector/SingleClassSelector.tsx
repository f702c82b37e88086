import { useImperativeHandle, useState, type Ref } from 'react';
import { StyleSheet } from 'react-native';
import { Functionality } from '@/common/constant';
import { useFuncPermission } from '@/core/teacher';
import { i18nKeys } from '@/i18n';
import { ChooseModal } from '../ChooseModal';
import { ChooseRow, type ChooseRowProps } from '../ChooseRow';
import { buildSingleClassSelectorItemList } from './selectorItems';
import { SelectorList } from './SelectorList';
import type { CocBadge, SelectedCoc, SelectorMode } from './types';
import { useClassChoice, type WantedCoc } from './useClassChoice';
import { useClassList, type ClassListSettings } from './useClassList';

export interface SingleClassSelectorHandle {
  show: () => void;
  hide: () => void;
  /** Nothing while the classes are loading. */
  getSelectedCoc: () => SelectedCoc | undefined;
}

export interface SingleClassSelectorProps
  extends
    ClassListSettings,
    Pick<ChooseRowProps, 'containerStyle' | 'iconName' | 'iconSize' | 'theme' | 'disabled'> {
  ref?: Ref<SingleClassSelectorHandle>;
  /** Called with whatever the row shows, from the start on. */
  onOk?: (selected: SelectedCoc) => void;
  mode?: SelectorMode;
  /** Starts with what was chosen last on any screen, and keeps the choice for the next. */
  persistence?: boolean;
  /** Counts more than the kept choice; only read at the start. */
  initCoc?: WantedCoc;
  /** Offers the kids outside every class to those who may see all classes. */
  showNotInGrade?: boolean;
  cocBadge?: CocBadge;
  allText?: string;
  classGroupText?: string;
  clubGroupText?: string;
}

export function SingleClassSelector({
  ref,
  onOk,
  mode,
  persistence = true,
  initCoc,
  showNotInGrade = false,
  cocBadge,
  allText,
  classGroupText,
  clubGroupText,
  containerStyle,
  iconName,
  iconSize,
  theme,
  disabled,
  ...listSettings
}: SingleClassSelectorProps) {
  const [isOpen, setIsOpen] = useState(false);
  const { list, error, isLoading, isFetching, refresh } = useClassList(listSettings);
  const [maySeeAll = false] = useFuncPermission([Functionality['すべてのクラス_にアクセス可能']]);
  const rows = buildSingleClassSelectorItemList({
    dataList: list,
    cocBadge,
    mode,
    allText,
    classGroupText,
    clubGroupText,
    showNotInGrade: showNotInGrade && maySeeAll,
  });
  const { current, getSelected, choose } = useClassChoice({
    rows,
    cocList: list,
    isLoading,
    initCoc,
    persistence,
    onOk,
  });
  useImperativeHandle(ref, () => ({
    show: () => setIsOpen(true),
    hide: () => setIsOpen(false),
    getSelectedCoc: getSelected,
  }));

  return (
    <>
      <ChooseRow
        containerStyle={[styles.row, containerStyle]}
        disabled={disabled}
        iconName={iconName}
        iconSize={iconSize}
        isLoading={isLoading}
        label={i18nKeys.LABEL_CLASS_SELECTOR}
        name={current?.name ?? (error ? '' : i18nKeys.SELECTOR_ITEM_ALL)}
        onPress={() => setIsOpen((was) => !was)}
        theme={theme}
      />
      <ChooseModal setVisible={setIsOpen} title={i18nKeys.TITLE_CLASS_SELECTOR} visible={isOpen}>
        <SelectorList
          dataList={rows}
          error={error}
          isLoading={isFetching}
          onOk={choose}
          onRefresh={refresh}
          selected={current}
          setVisible={setIsOpen}
        />
      </ChooseModal>
    </>
  );
}

const styles = StyleSheet.create({ row: { paddingHorizontal: 16, paddingVertical: 10 } });
