import { useAlertError } from '@/core/errors';
import { unlessGone } from '@/core/http';
import { noCacheQueryKeys, useQuery } from '@/core/query';
import { i18nKeys } from '@/i18n/i18nKeys';
import { getRecord } from './api';

/** One class record; tells the user when it does not exist. Asks for nothing while the id is 0. */
export function useRecordDetail(recordId: number) {
  const alertError = useAlertError();
  const { data, isFetching, error, refetch } = useQuery(
    noCacheQueryKeys.record.detail.toKeyWithArgs(recordId),
    () => unlessGone(getRecord(recordId)),
    {
      enabled: recordId > 0,
      onSuccess(record) {
        if (!record) alertError({ defaultErrorMessage: i18nKeys.QK_DATA_NOT_EXIST });
      },
    },
  );
  return { isLoadingDetail: isFetching, error, refetch, recordDetail: data };
}
