import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { usePrepareScreen } from '@/core/navigation';
import { untilIdle } from '@/core/untilIdle';
import { buildMenus } from '../../menuItemList';

/** Home itself goes first, with all that it asks for. */
const DELAY = 2000;

/** Fetches the code of what the menus open while Home rests, one after the other. */
export function usePreparedMenus(menuNames: readonly string[]) {
  const prepare = usePrepareScreen();
  const names = menuNames.join();
  useFocusEffect(
    useCallback(() => {
      let isResting = true;
      async function prepareAll() {
        for (const { key } of buildMenus(names.split(','))) {
          await untilIdle(DELAY);
          if (!isResting) return;
          await prepare(key);
        }
      }
      const timer = setTimeout(() => void prepareAll(), DELAY);
      return () => {
        isResting = false;
        clearTimeout(timer);
      };
    }, [names, prepare]),
  );
}
