import { Image, type ImageStyle } from 'expo-image';
import { type StyleProp, StyleSheet } from 'react-native';

interface CreatorAvatarProps {
  staffAvatar?: string;
  isAutoCreate?: boolean;
  style?: StyleProp<ImageStyle>;
}

const avatar = require('~assets/img/user/avatar.png');
const logo = require('~assets/img/qkt_logo.png');

/** Silent for a screen reader: the name stands beside it. */
export const CreatorAvatar = ({ staffAvatar, isAutoCreate, style }: CreatorAvatarProps) => (
  <Image
    aria-hidden
    placeholder={avatar}
    placeholderContentFit="cover"
    recyclingKey={isAutoCreate ? 'logo' : staffAvatar}
    source={isAutoCreate ? logo : staffAvatar || avatar}
    style={[styles.picture, style]}
  />
);

const styles = StyleSheet.create({ picture: { width: 45, height: 45, borderRadius: 23 } });
