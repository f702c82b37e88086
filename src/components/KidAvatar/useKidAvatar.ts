import { Gender } from '@/core/records/kids/Gender';

const maleAvatar: number = require('~assets/img/avatar/kid-male.png');
const femaleAvatar: number = require('~assets/img/avatar/kid-female.png');

const kidAvatar = {
  maleAvatar,
  femaleAvatar,
  /** The kid's own picture, else the default one of its gender. */
  getAvatar(gender: number = Gender.Male, avatar?: string | null) {
    if (avatar) return { uri: avatar };
    return gender === Gender.Female ? femaleAvatar : maleAvatar;
  },
};

export const useKidAvatar = () => kidAvatar;
