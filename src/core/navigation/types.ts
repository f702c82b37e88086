import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import type { ComponentType } from 'react';
import type { RouteName } from './routeNames';

/** Every route with what it may be opened with. */
export type Routes = Record<RouteName, object | undefined>;

/** One screen of a navigator. */
export interface RouteEntry {
  name: RouteName;
  component: ComponentType;
}

export interface Navigation<Name extends string = RouteName> extends Omit<
  NavigationProp<ParamListBase>,
  'navigate'
> {
  /** Opens a screen, or goes back to it where it is open already. */
  navigate(name: Name, params?: object): void;
}
