/*
 * Takes in what the app reports: its version, its push token and the logs of its operations. Only
 * the push tokens are kept, in data.pushTokens; the other reports are checked for their shape and
 * then just confirmed. Reporting and removing a token change that list, and the test push counts
 * in it.
 */
import { accountOperation, appOperation, operation } from '../../operations.ts';
import {
  anyRecord,
  anything,
  flag,
  instant,
  json,
  number,
  oneOf,
  optional,
  text,
  WrongRequest,
} from '../../shapes.ts';

/**
 * Reporting and removing share these fields, so a removal must send all of them too, though only
 * the token decides what goes.
 */
const registration = {
  token: text,
  email: text,
  osType: oneOf('android', 'ios', 'web'),
  clientType: oneOf('zt'),
  information: json({ version: text, device: {} }),
};

/**
 * Common to the start and the end of an operation; each adds its own content and time.
 */
const logRecord = {
  client: oneOf('ZT'),
  device: text,
  institutionId: number,
  operatorEmail: text,
  guid: text,
  module: text,
  operation: text,
  jsonData: optional(anything),
};

/**
 * The guid travels twice, in the address and in the record, and a call where they differ is
 * refused.
 */
function checkGuid({ query, body }: { query: { guid: string }; body: { guid: string } }) {
  if (query.guid !== body.guid) throw new WrongRequest('query.guid is not that of the record');
}

/** What the app tells about itself, its device and the work done with it. */
export const records = {
  /** Push tokens that devices have reported, with the address of their owner. */
  pushTokens: () => [] as { token: string; email: string }[],
};

export const operations = [
  appOperation('GET /api/vc', {
    answer: ({ now }) => ({ msg: 'Compatible', tick: now.toISOString() }),
  }),
  appOperation('POST /api/app/zt/start', { body: {}, answer: () => ({ success: true }) }),
  accountOperation('POST /api/app-information', {
    body: {
      data: {
        email: text,
        institutionId: number,
        product: text,
        phoneModel: text,
        os: text,
        firebase: { appType: oneOf('zt'), iidToken: text },
        extra: anyRecord,
        openNotice: flag,
      },
    },
    answer: () => ({ success: true }),
  }),

  appOperation('POST /anonymous-api/worker/v4/fcm/token/report', {
    query: { source: text },
    body: { ...registration, extras: json({ source: text }) },
    answer: ({ data, body: { token, email } }) => {
      // Dropping the old entry first keeps a token in the list once, with its latest owner:
      // reported by one address and then by another, it belongs to the second.
      data.pushTokens = data.pushTokens.filter((known) => known.token !== token);
      data.pushTokens.push({ token, email });
      return { success: true };
    },
  }),
  appOperation('POST /anonymous-api/worker/v4/fcm/token/remove', {
    body: registration,
    answer: ({ data, body: { token } }) => {
      // A token that is not in the list changes nothing, and the answer is still a success.
      data.pushTokens = data.pushTokens.filter((known) => known.token !== token);
      return { success: true };
    },
  }),
  accountOperation('POST /api/worker/v4/fcm/badge', {
    body: { email: text, badge: number, type: oneOf(1) },
    answer: () => ({ success: true }),
  }),
  operation('POST /api/worker/v4/fcm/zt/push-for-test', {
    body: { title: text, token: text },
    // Nothing is sent. The count is 1 for a reported token and 0 for an unknown or removed one.
    answer: ({ data, body }) => ({
      data: { successCount: data.pushTokens.filter(({ token }) => token === body.token).length },
    }),
  }),

  accountOperation('POST /api/businesslog/v4/operationLog/startOperationLog', {
    query: { guid: text },
    body: { ...logRecord, startContent: json(anyRecord), startTime: instant },
    answer: (call) => {
      checkGuid(call);
      return { success: true };
    },
  }),
  accountOperation('POST /api/businesslog/v4/operationLog/endOperationLog', {
    query: { guid: text },
    body: { ...logRecord, endContent: optional(json(anyRecord)), endTime: instant },
    answer: (call) => {
      checkGuid(call);
      return { success: true };
    },
  }),
];
