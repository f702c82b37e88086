import type { ReactElement } from 'react';
import { List } from '@/components/List';
import { Failure } from '@/components/LoadState';
import { componentStyle, type ClassSelectorTheme } from '@/components/tokens';
import { useStableCallback } from '@/core/hooks';
import { Separator } from './cells';
import { SelectorRow, type RowLook } from './SelectorRow';
import type { RowId, TreeRowData } from './treeRows';

export interface CommonSelectorProps<Node> extends RowLook<Node> {
  dataList?: readonly TreeRowData<Node>[];
  /** What is drawn as selected, whatever the rows say. */
  selectedIdList?: Iterable<RowId>;
  isLoading?: boolean;
  /** Why there are no items. */
  error?: unknown;
  onPress?: (row: TreeRowData<Node>, index: number) => void;
  /** Without it, nothing happens by pulling, and no button offers to reload. */
  onRefresh?: () => unknown;
  disabled?: boolean;
  isHeader?: (row: TreeRowData<Node>) => boolean;
  listHeaderComponent?: ReactElement;
  theme?: Partial<ClassSelectorTheme>;
}

const none: [] = [];

/** The list of every chooser. */
export function CommonSelector<Node>({
  dataList = none,
  selectedIdList = none,
  isLoading,
  error,
  onPress,
  onRefresh,
  disabled = false,
  isHeader,
  listHeaderComponent,
  theme: ownTheme,
  indentWidth,
  iconPosition,
  leftComponent,
  centerComponent,
  rightComponent,
  iconComponent,
  containerStyle,
  textStyle,
  role,
}: CommonSelectorProps<Node>) {
  const theme = { ...componentStyle.commonClassSelector.default, ...ownTheme };
  const look = {
    indentWidth,
    iconPosition,
    leftComponent,
    centerComponent,
    rightComponent,
    iconComponent,
    containerStyle,
    textStyle,
    role,
  };
  const selected = new Set(selectedIdList);
  const press = useStableCallback((index: number) => {
    const row = dataList[index];
    if (row) onPress?.({ ...row, selected: selected.has(row.id) }, index);
  });
  return (
    <List
      data={dataList}
      keyExtractor={({ id }) => String(id)}
      ListEmptyComponent={
        error ? <Failure error={error} onRetry={() => onRefresh?.()} /> : undefined
      }
      ListHeaderComponent={listHeaderComponent}
      onRefresh={onRefresh}
      refreshing={isLoading}
      renderItem={({ item, index }) => (
        <>
          {index > 0 && <Separator borderColor={theme.borderColor} />}
          <SelectorRow
            disabled={disabled}
            index={index}
            isHeader={isHeader?.(item) ?? false}
            look={look}
            onPress={press}
            row={item}
            selected={selected.has(item.id)}
            theme={theme}
          />
        </>
      )}
    />
  );
}
