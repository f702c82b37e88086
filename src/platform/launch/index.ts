import { AppRegistry } from 'react-native';
import type { RegisterRoot } from './types';

/** The native projects ask for this name. */
const name = 'main';

export const registerRoot: RegisterRoot = (load) => AppRegistry.registerComponent(name, load);
