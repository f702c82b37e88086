import type { PropsWithChildren } from 'react';

export type BeltProps = PropsWithChildren<{ distance: number }>;
