import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import { Icon, type GlyphName } from '@/components/Icon';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { i18nKeys, useTranslate } from '@/i18n';

export interface SheetTitleProps {
  /** A text key, or a view in place of the text. */
  title?: ReactNode;
  icon?: GlyphName;
  iconColor?: string;
  /** Stands in place of the glyph, 24 by 24. */
  picture?: ReactNode;
  loading?: boolean;
  onClose: () => void;
}

/** What the sheet is about. The whole row closes it, also while the sheet is busy. */
export function SheetTitle({
  title,
  icon,
  iconColor = colors.ui.primary,
  picture = icon && <Icon color={iconColor} name={icon} size={24} />,
  loading = false,
  onClose,
}: SheetTitleProps) {
  const translate = useTranslate();
  return (
    <Pressable accessible={false} onPress={onClose} style={styles.row} tabIndex={-1}>
      {picture}
      <View style={styles.title}>
        {typeof title === 'string' ? (
          <Text
            accessibilityRole="header"
            ellipsizeMode="middle"
            numberOfLines={1}
            style={styles.text}
          >
            {title}
          </Text>
        ) : (
          title
        )}
      </View>
      {loading ? (
        <ActivityIndicator />
      ) : (
        <Icon
          accessibilityLabel={translate(i18nKeys.QK_CLOSE)}
          name="refuse"
          onPress={onClose}
          size={font.size.l}
        />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: 50,
    paddingHorizontal: 15,
    borderBottomWidth: 1,
    borderBottomColor: colors.line.secondary,
  },
  title: { flex: 1 },
  text: { fontSize: font.size.l, fontWeight: font.weight.bold },
});
