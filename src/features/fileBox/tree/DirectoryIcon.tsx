import { Icon } from '@/components/Icon';
import type { DirectoryNode } from './getPathInfo';

/** The folders of the system differ in colour, those with others inside in shape. */
export const DirectoryIcon = ({ directory }: { directory: DirectoryNode }) => (
  <Icon
    color={directory.data.isSystem ? '#579DDB' : '#FFCC66'}
    name={directory.children ? 'zt-folder-root' : 'zt-folder'}
    size={28}
  />
);
