import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import type { ComponentType } from 'react';

/**
 * Every screen by the name under which it is opened, with what it is opened with. Each feature adds its
 * own in its `routes.ts`; undefined stands for nothing.
 */
// eslint-disable-next-line typescript/no-empty-object-type
export interface Routes {}

export type RouteName = keyof Routes;

/** The same names for the navigators themselves, which cannot read an interface. */
export type ScreenList = Record<RouteName, object | undefined>;

/** The screens that need nothing to open: menus and links may name them. */
export type PlainRouteName<List = Routes> = {
  [Name in keyof List]: undefined extends List[Name] ? Name : never;
}[keyof List];

/** What follows the name of a screen where one is opened. */
export type ParamsOf<Name extends keyof List, List = Routes> = [Name] extends [PlainRouteName<List>]
  ? [params?: List[Name]]
  : [params: List[Name]];

/** One screen of a navigator. */
export interface RouteEntry {
  name: RouteName;
  component: ComponentType & { preload?: () => Promise<void> };
  /**
   * Names what the screen is opened for. Opened for something else it stands there once more, where any
   * other screen is taken back: what is typed into a form must not meet another record.
   */
  getId?: (opened: { params?: object }) => string;
}

export interface Navigation<List extends object = Routes> extends Omit<
  NavigationProp<ParamListBase>,
  'navigate'
> {
  /** Opens a screen, or goes back to it where it is open already. */
  navigate<Name extends keyof List>(name: Name, ...params: ParamsOf<Name, List>): void;
  /** Opens a screen of its own, for a form that may be open for something else already. */
  push<Name extends keyof List>(name: Name, ...params: ParamsOf<Name, List>): void;
}
