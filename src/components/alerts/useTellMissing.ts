import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { i18nKeys } from '@/i18n';
import { useAlert } from './useAlert';

interface Missing {
  /** A text key, where it is not the general one. */
  message?: string;
  /** Leads away from a screen that has nothing to show, and reloads the lists that still have the record. */
  onOk?: () => void;
}

/** For the `onSuccess` of a query: says so when there is no such record. */
export function useTellMissing(
  /** A text key. */
  title?: string,
  { message = i18nKeys.QK_DATA_NOT_EXIST, onOk }: Missing = {},
) {
  const alert = useAlert();
  return <Data>(record?: Data) => {
    if (record) return;
    alert({ title, message, buttons: onOk && [{ text: i18nKeys.QK_OK, onPress: onOk }] });
  };
}

/** For a screen that knows by itself that its record is missing: tells whoever looks at it. */
export function useTellWhenMissing(isMissing: boolean, title?: string, missing?: Missing) {
  const isSeen = useIsFocused() && isMissing;
  const tell = useEffectEvent(useTellMissing(title, missing));
  useEffect(() => {
    if (isSeen) tell();
  }, [isSeen]);
}
