import { memo, type ComponentProps, type ReactNode } from 'react';
import { Text as NativeText, StyleSheet } from 'react-native';
import { useIsInCardList } from '@/components/ListItem/inCardList';
import { colors, font } from '@/components/tokens';
import { asWritten } from '@/components/webLook';
import { isAndroid } from '@/core/appInfo';
import { replaceLineBreakWithWhiteSpace } from '@/core/texts';
import { getTranslator, type TextParams, useLang } from '@/i18n';
import { pressWithEnter } from './enterKey';

export interface TextProps extends Omit<ComponentProps<typeof NativeText>, 'children'> {
  /** A string is a text key or plain text; numbers and views show as they are. */
  children?: ReactNode;
  prefix?: string;
  suffix?: string;
  /** Values of the "{{name}}" placeholders of the content's text. */
  replacements?: TextParams;
  /** Stands between prefix, content and suffix. */
  space?: string;
  /** Shows the string untranslated, on one line. */
  ignoreLineBreak?: boolean;
  /**
   * `title` for what a thing is called, `row` for the lines of a list, `note` for asides; else a detail.
   * In the cards of a list these three end after two lines, however long a name is.
   */
  variant?: keyof typeof variants;
}

/** Memoised by hand, because list rows are often drawn by functions that the compiler leaves alone. */
export const Text = memo(function Text({
  children,
  prefix = '',
  suffix = '',
  replacements,
  space = '',
  ignoreLineBreak = false,
  variant,
  style,
  ...props
}: TextProps) {
  const lang = useLang();
  const translate = getTranslator(lang);
  const isInCardList = useIsInCardList();

  let content = children;
  if (typeof children === 'string') {
    content = ignoreLineBreak
      ? replaceLineBreakWithWhiteSpace(children)
      : translate(children, replacements);
  }
  if (typeof content === 'string' || typeof content === 'number' || content == null) {
    content = [prefix && translate(prefix), content ?? '', suffix && translate(suffix)]
      .filter((part) => part !== '')
      .join(space);
  }
  return (
    <NativeText
      lineBreakStrategyIOS="standard"
      maxFontSizeMultiplier={font.maxScale}
      numberOfLines={variant && isInCardList ? 2 : undefined}
      style={variant || style ? [styles.text, variant && variants[variant], style] : styles.text}
      {...(props.onPress && pressable)}
      {...asWritten(content, lang)}
      {...props}
    >
      {content}
    </NativeText>
  );
});
Text.displayName = 'Text';

const pressable = { accessibilityRole: 'button', ...pressWithEnter } as const;

const styles = StyleSheet.create({
  text: {
    fontSize: font.size.m,
    color: colors.text.primary,
    // Some Android makers set a decorative font that breaks the layout.
    ...(isAndroid && { fontFamily: '', fontWeight: 'normal' }),
  },
});

const variants = StyleSheet.create({
  title: { fontSize: font.size.l, fontWeight: font.weight.bold },
  row: { fontSize: font.size.l },
  note: { fontSize: font.size.s, color: colors.text.third },
});
