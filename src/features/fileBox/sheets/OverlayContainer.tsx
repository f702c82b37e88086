import { BottomSheet, type BottomSheetProps } from '@/components/BottomSheet';
import { FileIcon } from '../list/FileText';

interface OverlayContainerProps extends Omit<BottomSheetProps, 'isVisible' | 'picture'> {
  visible: boolean;
  /** The name of a file, which also brings its picture. */
  title: string;
}

/** The sheet about one file. */
export const OverlayContainer = ({ visible, title, ...props }: OverlayContainerProps) => (
  <BottomSheet
    isVisible={visible}
    picture={<FileIcon name={title} size={24} />}
    title={title}
    {...props}
  />
);
