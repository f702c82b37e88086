// What the app takes for granted and the phones' engine lacks. Each fills only its own gap.
import 'core-js/stable/array/to-reversed';
import 'core-js/stable/array/to-sorted';
import 'core-js/stable/array/to-spliced';
import 'core-js/stable/array/with';
import { AppRegistry } from 'react-native';
import type { RegisterRoot, ReloadApp } from './types';

/** The native projects ask for this name. */
const name = 'main';

export const registerRoot: RegisterRoot = (load) => AppRegistry.registerComponent(name, load);

/** A phone has all of the app's code. */
export const reloadApp: ReloadApp = async () => {};
