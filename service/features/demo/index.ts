/*
 * Waits for the requested milliseconds and then answers with the requested HTTP status: a timeout
 * of 2000 with httpcode 503 gives success: false after two seconds.
 */
import { setTimeout } from 'node:timers/promises';
import { appOperation } from '../../operations.ts';
import { json, number } from '../../shapes.ts';

/** What the gallery tries the app's HTTP client with. */
export const operations = [
  appOperation('GET /api/teaching/v4/demo/timeout', {
    query: { httpcode: json(number), timeout: json(number) },
    answer: async ({ query: { httpcode, timeout } }) => {
      await setTimeout(timeout);
      return Response.json({ success: httpcode < 400 }, { status: httpcode });
    },
  }),
];
