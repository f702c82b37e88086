import { i18nKeys } from '@/i18n';
import { useAlert } from './useAlert';

/** For the `onSuccess` of a query: says so when there is no such record. */
export function useTellMissing(
  /** A text key. */
  title?: string,
) {
  const alert = useAlert();
  return <Data>(record?: Data) => {
    if (!record) alert({ title, message: i18nKeys.QK_DATA_NOT_EXIST });
  };
}
