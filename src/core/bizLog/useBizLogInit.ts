import { useEffect } from 'react';
import { initBizLog } from '@/common/bizLog';
import { getBizLogBasicInfo } from './getBizLogBasicInfo';
import { saveBizLog } from './saveBizLog';

/** Gives the operation log its way to the service. */
export function useBizLogInit() {
  useEffect(() => initBizLog(getBizLogBasicInfo, saveBizLog), []);
}
