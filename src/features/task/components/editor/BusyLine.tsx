import { ActivityIndicator } from '@/components/ActivityIndicator';
import { colors } from '@/components/tokens';

/** Over a form whose record is on its way; takes no room, so that no field moves. */
export const BusyLine = ({ isBusy }: { isBusy: boolean }) =>
  isBusy && <ActivityIndicator color={colors.ui.primary} style={style} />;

const style = { position: 'absolute', top: 4, alignSelf: 'center' } as const;
