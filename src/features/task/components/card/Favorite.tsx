import { Pressable, StyleSheet } from 'react-native';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import { Icon } from '@/components/Icon';
import { i18nKeys, useTranslate } from '@/i18n';
import { useSetFavorite } from '../../mutations/marks';
import { getEntry } from '../../taskState';
import type { TaskTargetStaff } from '../../types';
import { useMe } from '../../useMe';

interface FavoriteProps {
  taskId: string;
  targetByStaff: readonly TaskTargetStaff[];
}

export function Favorite({ taskId, targetByStaff }: FavoriteProps) {
  const translate = useTranslate();
  const isFavorite = getEntry(targetByStaff, useMe())?.isFavorite ?? false;
  const { mutate, isLoading } = useSetFavorite();
  return (
    <Pressable
      accessibilityLabel={translate(i18nKeys.TASK_TAB_FAVORITE)}
      aria-busy={isLoading}
      aria-checked={isFavorite}
      // Never disabled: a press would then open the card below.
      onPress={() => mutate({ taskId, isFavorite: !isFavorite })}
      role="checkbox"
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      {isLoading ? (
        <ActivityIndicator />
      ) : (
        <Icon color={isFavorite ? '#fecd4e' : '#e2e2e3'} name="zp-favorites" size={24} />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  // Reaches into the card's padding, so that the star itself ends where the text does.
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
    marginRight: -10,
  },
  pressed: { opacity: 0.6 },
});
