import type { ReactNode } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import { Icon, type GlyphName } from '@/components/Icon';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { getFileIcon } from '@/features/files';
import { i18nKeys, useTranslate } from '@/i18n';

interface SheetTitleProps {
  title?: string;
  titleComponent?: ReactNode;
  iconName?: GlyphName;
  iconColor?: string;
  isLoading: boolean;
  onClose: () => void;
}

/** What the sheet is about. The whole row closes it, also while the sheet is busy. */
export function SheetTitle({
  title,
  titleComponent,
  iconName,
  iconColor = '#9DC2EF',
  isLoading,
  onClose,
}: SheetTitleProps) {
  const translate = useTranslate();
  return (
    <Pressable accessible={false} onPress={onClose} style={styles.row} tabIndex={-1}>
      {iconName ? (
        <Icon color={iconColor} name={iconName} size={22} />
      ) : (
        !!title && <Image source={getFileIcon(title)} style={styles.picture} />
      )}
      <View style={styles.title}>
        {titleComponent ?? (
          <Text
            accessibilityRole="header"
            ellipsizeMode="middle"
            numberOfLines={1}
            style={styles.text}
          >
            {title}
          </Text>
        )}
      </View>
      {isLoading ? (
        <ActivityIndicator size="large" />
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
    gap: 10,
    height: 50,
    paddingHorizontal: 15,
    borderBottomWidth: 1,
    borderBottomColor: colors.line.secondary,
  },
  picture: { width: 24, height: 24 },
  title: { flex: 1 },
  text: { fontSize: font.size.l, fontWeight: font.weight.bold },
});
