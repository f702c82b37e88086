import { StyleSheet } from 'react-native';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import { RightComponent } from '@/components/ScreenHeader';
import { colors } from '@/components/tokens';
import { Dropdown } from './Dropdown';
import type { DropdownItem } from './types';

export interface HeaderOperationItem extends DropdownItem {
  onPress: () => void;
  /** The caller's own name for the action. */
  value?: string | number;
  isHide?: boolean;
}

export interface HeaderOperationProps {
  config: readonly HeaderOperationItem[];
  isLoading?: boolean;
}

/** The actions of a screen in its header: one as a button, more behind a glyph. */
export function HeaderOperation({ config, isLoading = false }: HeaderOperationProps) {
  if (isLoading) {
    return <ActivityIndicator color={colors.icon.inverse} style={styles.spinner} />;
  }
  const visible = config.filter((item) => !item.isHide);
  const [first, second] = visible;
  if (!first) return null;
  if (!second) return <RightComponent title={first.label} onPress={first.onPress} />;
  return <Dropdown type="icon" icon="more" showCheckIcon={false} data={visible} />;
}

const styles = StyleSheet.create({
  spinner: { height: '100%', justifyContent: 'center', paddingRight: 5 },
});
