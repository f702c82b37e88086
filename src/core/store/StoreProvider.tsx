import { type PropsWithChildren, type ReactNode, useEffect, useState } from 'react';
import { Provider } from 'react-redux';
import { restoreStore } from './persistence';
import { store } from './store';

interface Props {
  /** Shows until the stored state is back. */
  loading: ReactNode;
}

export function StoreProvider({ children, loading }: PropsWithChildren<Props>) {
  const [restored] = useState(restoreStore);
  const [isRestored, setIsRestored] = useState(false);
  useEffect(() => {
    void restored.then(() => setIsRestored(true));
  }, [restored]);
  return <Provider store={store}>{isRestored ? children : loading}</Provider>;
}
