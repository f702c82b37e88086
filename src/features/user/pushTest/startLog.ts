import { type BizLogContent, logBizStart, Module } from '@/common/bizLog';

/** Opens a record of the operation log; what it returns writes the outcome. */
export const startLog = (operation: string, content: BizLogContent, jsonData?: unknown) =>
  logBizStart(Module.fcm, operation, content, jsonData);

/** An outcome that stands alone instead of being added to the record's first content. */
export const exactly = (content: BizLogContent): BizLogContent => ({ toJSON: () => content });
