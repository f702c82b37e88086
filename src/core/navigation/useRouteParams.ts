import { type RouteProp, useRoute } from '@react-navigation/native';
import type { PlainRouteName, RouteName, Routes } from './types';

type Given<Name extends RouteName> = Name extends PlainRouteName
  ? Partial<NonNullable<Routes[Name]>>
  : Routes[Name];

/** What the screen was opened with; nothing counts as an empty record. */
export const useRouteParams = <Name extends RouteName>() =>
  (useRoute<RouteProp<Record<string, object | undefined>>>().params ?? {}) as Given<Name>;
