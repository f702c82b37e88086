import type { ReactElement } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { KidAvatar } from '@/components/KidAvatar';
import { Loading } from '@/components/LoadState';
import type { CocKid } from '@/core/records/classes';
import { Gender } from '@/core/records/kids';
import { MultipleSelectorList } from '../MultipleSelectorList';
import { KidNameItem, KidSelectedIconItem } from './KidItem';
import type { ChosenKid, KidTheme } from './types';

interface ChooseKidListProps {
  dataSource: readonly CocKid[];
  selectedKids?: readonly ChosenKid[];
  isLoading?: boolean;
  error?: unknown;
  disabled?: boolean;
  singleSelect?: boolean;
  onRowPress: (kid: CocKid, willBeSelected: boolean) => void;
  onRefresh?: () => unknown;
  /** An element and no function, so that its fields keep their focus and state. */
  listHeaderComponent?: ReactElement;
  theme?: KidTheme;
  containerStyle?: StyleProp<ViewStyle>;
}

const none: [] = [];

export function ChooseKidList({
  dataSource,
  selectedKids = none,
  isLoading = false,
  error,
  disabled,
  singleSelect,
  onRowPress,
  onRefresh,
  listHeaderComponent,
  theme = {},
  containerStyle,
}: ChooseKidListProps) {
  const { backgroundColor, color, selectedIconColor, unSelectedIconColor } = theme;
  if (isLoading) {
    return (
      <View style={[styles.page, { backgroundColor }]}>
        <Loading />
      </View>
    );
  }
  const selectedIds = new Set(selectedKids.map(({ id }) => id));
  return (
    <View style={[styles.page, containerStyle]}>
      <MultipleSelectorList
        centerComponent={({ data }) => (
          <KidNameItem color={color} furiGana={data.furiGana} name={data.name} />
        )}
        containerStyle={() => styles.row}
        dataList={dataSource}
        disabled={disabled}
        error={error}
        indentWidth={20}
        keyExtractor={({ id }) => String(id)}
        label="name"
        leftComponent={({ data }) => (
          <KidAvatar avatar={data.avatar} gender={data.gender ?? Gender.Male} />
        )}
        listHeaderComponent={listHeaderComponent}
        onRefresh={onRefresh}
        onRowPress={onRowPress}
        rightComponent={({ selected }) => (
          <KidSelectedIconItem
            selected={selected}
            selectedIconColor={selectedIconColor}
            singleSelect={singleSelect}
            unSelectedIconColor={unSelectedIconColor}
          />
        )}
        role={singleSelect ? 'radio' : 'checkbox'}
        selectedList={dataSource.filter(({ id }) => selectedIds.has(id))}
        theme={theme}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  row: { minHeight: 60 },
});
