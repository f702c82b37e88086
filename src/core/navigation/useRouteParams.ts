import { type RouteProp, useRoute } from '@react-navigation/native';

/** What the screen was opened with; nothing counts as an empty record. */
export const useRouteParams = <Params extends object>(): Partial<Params> =>
  useRoute<RouteProp<Record<string, Params | undefined>>>().params ?? {};
