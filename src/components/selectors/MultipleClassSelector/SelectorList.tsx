import { StyleSheet } from 'react-native';
import { componentStyle, type ClassSelectorTheme } from '@/components/tokens';
import { useHeld } from '@/core/hooks';
import type { CocItem } from '@/core/records/classes';
import { i18nKeys } from '@/i18n';
import { ChooseModal } from '../ChooseModal';
import { MultipleSelectorList } from '../MultipleSelectorList';
import { SelectorItem } from '../SelectorItem';
import { getCocKey, isCocItem, type CocNode } from './classTree';
import { HeaderRight } from './HeaderRight';

interface SelectorListProps {
  dataList: readonly CocNode[];
  selected: readonly CocItem[];
  visible: boolean;
  setVisible: (visible: boolean) => void;
  onOk: (chosen: CocItem[]) => void;
  onRefresh?: () => unknown;
  title?: string;
  isLoading?: boolean;
  error?: unknown;
  theme?: Partial<ClassSelectorTheme>;
}

export function SelectorList({
  dataList,
  selected,
  visible,
  setVisible,
  onOk,
  onRefresh,
  title = i18nKeys.TITLE_CLASS_SELECTOR,
  isLoading,
  error,
  theme: ownTheme,
}: SelectorListProps) {
  const theme = { ...componentStyle.commonClassSelector.default, ...ownTheme };
  const [ticks, setTicks] = useHeld<readonly CocNode[]>(
    visible,
    selected.map(getCocKey).join(),
    () => selected,
  );
  const confirm = () => {
    onOk(ticks.filter(isCocItem));
    setVisible(false);
  };
  return (
    <ChooseModal
      rightComponent={<HeaderRight onPress={confirm} />}
      setVisible={setVisible}
      title={title}
      visible={visible}
    >
      <MultipleSelectorList
        dataList={dataList}
        error={error}
        iconComponent={({ data, selected: isSelected }) => (
          <SelectorItem
            containerStyle={styles.item}
            name={data.name}
            props={{ color: theme.color }}
            selected={isSelected}
            selectedProps={{ iconColor: theme.selectedIconColor }}
            unSelectedProps={{ iconColor: theme.unSelectedIconColor }}
          />
        )}
        iconPosition="beforeLabel"
        indentWidth={20}
        isLoading={isLoading}
        keyExtractor={getCocKey}
        label="name"
        onOk={setTicks}
        onRefresh={onRefresh}
        selectedList={ticks}
        theme={theme}
      />
    </ChooseModal>
  );
}

const styles = StyleSheet.create({ item: { flex: 1, width: 'auto' } });
