import { StyleSheet } from 'react-native';
import { Text, type TextProps } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { useTranslate } from '@/i18n';
import { fitTitle } from './fittingTitle';
import { useHeading } from './useHeading';

export interface CenterComponentProps extends TextProps {
  text?: string;
}

export function CenterComponent({ text = '', children, style, ...props }: CenterComponentProps) {
  const translate = useTranslate();
  return (
    <Text
      ref={useHeading()}
      // A screen without a title has an empty place there, and no heading.
      accessibilityRole={text || children ? 'header' : undefined}
      ellipsizeMode="tail"
      numberOfLines={1}
      style={[styles.title, style]}
      {...fitTitle(translate(text))}
      {...props}
    >
      {children ?? text}
    </Text>
  );
}

const styles = StyleSheet.create({
  title: { color: colors.text.inverse, fontSize: font.size.xl, fontWeight: font.weight.bold },
});
