import { useSelector } from '@/core/store';

/** Whether the user wants operation guides at all. */
export const useIntroGuideOption = (): boolean => useSelector((state) => state.introGuide);
