import type { BizLogRecord } from '@/common/bizLog';
import { service } from '@/core/http';
import type { BizLogBasicInfo } from './getBizLogBasicInfo';

/** Posts a record once: a log that timed out may have arrived all the same. */
export async function saveBizLog(record: BizLogBasicInfo & BizLogRecord): Promise<void> {
  const operation = 'startTime' in record ? 'startOperationLog' : 'endOperationLog';
  await service('businesslog').post(`operationLog/${operation}`, record, {
    params: { guid: record.guid },
    once: true,
  });
}
