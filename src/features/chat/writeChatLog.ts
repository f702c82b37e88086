import { getTestLogsWriter } from '@/core/reports';

export const writeChatLog = getTestLogsWriter('Chat');
