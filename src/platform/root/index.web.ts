import { AppRegistry } from 'react-native';
import type { RegisterRoot } from './types';

const name = 'main';

export const registerRoot: RegisterRoot = (load) => {
  AppRegistry.registerComponent(name, load);
  AppRegistry.runApplication(name, { rootTag: document.getElementById('root') });
};
