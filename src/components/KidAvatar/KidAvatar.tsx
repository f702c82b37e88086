import { Image, type ImageStyle } from 'expo-image';
import type { StyleProp } from 'react-native';
import { Gender } from '@/core/records/kids/Gender';
import { useKidAvatar } from './useKidAvatar';

export interface KidAvatarProps {
  avatar?: string | null;
  gender?: number;
  size?: number;
  style?: StyleProp<ImageStyle>;
}

/** Round, and silent for a screen reader: the kid's name stands beside it. */
export function KidAvatar({ avatar, gender = Gender.Female, size = 36, style }: KidAvatarProps) {
  const { getAvatar } = useKidAvatar();
  return (
    <Image
      aria-hidden
      contentFit="cover"
      // Stays when the kid's own picture cannot be loaded.
      placeholder={avatar ? getAvatar(gender) : undefined}
      placeholderContentFit="cover"
      recyclingKey={avatar}
      source={getAvatar(gender, avatar)}
      style={[{ width: size, height: size, borderRadius: size / 2 }, style]}
    />
  );
}
