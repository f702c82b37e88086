export { KidAvatar, type KidAvatarProps } from './KidAvatar';
export { useKidAvatar } from './useKidAvatar';
