import { type ClassSelectorTheme, componentStyle } from '@/components/tokens';
import { SingleSelectorList } from '../SingleSelectorList';
import { SelectorCenter, SelectorLeft } from './cells';
import type { CocSelectorItem } from './types';

interface SelectorListProps {
  dataList: readonly CocSelectorItem[];
  selected?: CocSelectorItem;
  onOk: (item: CocSelectorItem) => void;
  onRefresh?: () => unknown;
  setVisible: (visible: boolean) => void;
  isLoading?: boolean;
  error?: unknown;
  theme?: ClassSelectorTheme;
}

/** A header, a class, a club and "all" may have one id. */
const getKey = ({ id, type, selectable }: CocSelectorItem) => `${id || 0}_${type}_${selectable}`;

export const SelectorList = ({
  dataList,
  selected = dataList[0],
  onOk,
  setVisible,
  theme = componentStyle.singleClassSelector.default,
  ...props
}: SelectorListProps) => (
  <SingleSelectorList
    centerComponent={({ data }) => (
      <SelectorCenter
        badge={data.badge}
        color={theme.color}
        isGroupRow={!data.selectable}
        name={data.name}
      />
    )}
    dataList={dataList}
    disabled={({ selectable }) => !selectable}
    iconPosition="rowEnd"
    indentWidth={20}
    keyExtractor={getKey}
    label="name"
    leftComponent={({ data }) => <SelectorLeft {...data} />}
    onOk={(item) => {
      onOk(item);
      setVisible(false);
    }}
    selected={selected}
    theme={theme}
    {...props}
  />
);
