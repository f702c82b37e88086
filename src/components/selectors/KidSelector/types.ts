import type { KidSelectorTheme } from '@/components/tokens';
import type { CocKid } from '@/core/records/classes';

/** A kid as the caller keeps it; kids are told apart by their ids alone. */
export type ChosenKid = Pick<CocKid, 'id' | 'name'>;

export type KidTheme = Partial<KidSelectorTheme>;
