import type { Operation } from '../operations.ts';
import { account } from './account.ts';
import { album } from './album.ts';
import { calendar } from './calendar.ts';
import { chat } from './chat.ts';
import { classes } from './classes.ts';
import { classRecords } from './classRecords.ts';
import { comments } from './comments.ts';
import { context } from './context.ts';
import { fileBox } from './fileBox.ts';
import { home } from './home.ts';
import { kids } from './kids.ts';
import { leaves } from './leaves.ts';
import { letters } from './letters.ts';
import { messages } from './messages.ts';
import { reports } from './reports.ts';
import { signIn } from './signIn.ts';
import { site } from './site.ts';
import { staff } from './staff.ts';
import { storage } from './storage.ts';
import { tasks } from './tasks.ts';

/** Every operation of the nursery; a feature adds its own list here. */
export const operations: Operation[] = [
  ...signIn,
  ...letters,
  ...account,
  ...context,
  ...classes,
  ...staff,
  ...kids,
  ...home,
  ...leaves,
  ...comments,
  ...classRecords,
  ...calendar,
  ...messages,
  ...tasks,
  ...reports,
  ...storage,
  ...album,
  ...fileBox,
  ...chat,
  ...site,
];
