import { RefreshControl as SystemRefreshControl } from 'react-native';
import type { RefreshControlComponent } from './types';

export const RefreshControl: RefreshControlComponent = SystemRefreshControl;
export { ReloadLine } from './ReloadLine';
