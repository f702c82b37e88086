import type { BottomTabBarButtonProps } from '@react-navigation/bottom-tabs';
import { PlatformPressable } from '@react-navigation/elements';
import { StyleSheet } from 'react-native';
import { useTranslate } from '@/i18n';
import { tabTitles } from './tabTitles';

interface TabButtonProps extends BottomTabBarButtonProps {
  routeName: string;
  count: number;
}

export function TabButton({ routeName, count, ...props }: TabButtonProps) {
  const translate = useTranslate();
  const title = translate(tabTitles[routeName]);
  return (
    <PlatformPressable
      {...props}
      aria-label={count > 0 ? `${title} ${count}` : title}
      style={styles.button}
    />
  );
}

const styles = StyleSheet.create({
  button: { flex: 1, alignItems: 'stretch', justifyContent: 'center' },
});
