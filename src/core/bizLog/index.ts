export { type BizLogBasicInfo, getBizLogBasicInfo } from './getBizLogBasicInfo';
export { saveBizLog } from './saveBizLog';
export { useBizLogInit } from './useBizLogInit';
