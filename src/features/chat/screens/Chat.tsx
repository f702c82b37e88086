import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { SafeAreaView } from '@/components/SafeAreaView';
import { i18nKeys } from '@/i18n';
import { ChatInner } from '../components/ChatInner';
import { MaintenanceView } from '../components/MaintenanceView';

type Obstacle = 'maintenance' | 'offline';

/** The institution's chat, a web application of its own. */
export function Chat() {
  const [obstacle, setObstacle] = useState<Obstacle>();
  const [visit, setVisit] = useState(0);
  const isFocused = useIsFocused();
  const [wasFocused, setWasFocused] = useState(isFocused);

  // A page that was lost on the way to work is there when the chat is opened.
  if (isFocused !== wasFocused) {
    setWasFocused(isFocused);
    if (isFocused && obstacle === 'offline') setObstacle(undefined);
  }

  return (
    <SafeAreaView isBottomTabScreen>
      {obstacle ? (
        <MaintenanceView
          message={obstacle === 'offline' ? i18nKeys.QK_NETWORK_ERROR : undefined}
          onRetry={() => setObstacle(undefined)}
        />
      ) : (
        <ChatInner
          key={visit}
          onHttpError={(status) => {
            if (status === 503) setObstacle('maintenance');
          }}
          onLoadError={() => setObstacle('offline')}
          onGone={() => setVisit(visit + 1)}
        />
      )}
    </SafeAreaView>
  );
}
