import { getTestLogsWriter } from '@/core/deviceReports';

export const writeChatLog = getTestLogsWriter('Chat');
