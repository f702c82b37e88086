// What the app takes for granted and the phones' engine lacks. Each fills only its own gap.
import 'core-js/stable/array/to-reversed';
import 'core-js/stable/array/to-sorted';
import 'core-js/stable/array/to-spliced';
import 'core-js/stable/array/with';
import { createElement } from 'react';
import { AppRegistry, Platform } from 'react-native';
import { appState } from '../appState';
import type { RegisterRoot, ReloadApp } from './types';

/** The native projects ask for this name. */
const name = 'main';

/**
 * iOS may make the root for a push message, too. A start by the user can look the same for a moment, until
 * the app has asked the push service.
 */
const isInBackground = () => Platform.OS === 'ios' && appState.current() === 'background';

export const registerRoot: RegisterRoot = (load) =>
  AppRegistry.registerComponent(name, () => {
    const Root = load();
    const isHeadless = isInBackground();
    return () => createElement(Root, { isHeadless });
  });

/** A phone has all of the app's code. */
export const reloadApp: ReloadApp = async () => {};
