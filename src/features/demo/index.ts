import { lazyScreen } from '@/components/lazyScreen';

/** The gallery of the kit's components and the testers, for builds of test servers. */
export const Demo = lazyScreen(() => import('./screens/Demo').then(({ Demo }) => Demo));
