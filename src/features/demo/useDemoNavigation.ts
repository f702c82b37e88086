import { useNavigation } from '@/core/navigation';

/** Inside the gallery: opens its pages by their names. */
export const useDemoNavigation = () => useNavigation<Record<string, undefined>>();
