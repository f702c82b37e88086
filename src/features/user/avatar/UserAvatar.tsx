import { Image, StyleSheet } from 'react-native';

export const UserAvatar = ({ profileImageURL }: { profileImageURL?: string }) => (
  <Image
    aria-hidden
    source={profileImageURL ? { uri: profileImageURL } : require('~assets/img/user/avatar.png')}
    style={styles.picture}
  />
);

const SIZE = 48;

const styles = StyleSheet.create({
  picture: { width: SIZE, height: SIZE, borderRadius: SIZE / 2 },
});
