export { RootTabs } from './RootTabs';
