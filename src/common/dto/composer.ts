import { BusinessCode } from './codes';
import {
  BadRequestEntity,
  BusinessExceptionEntity,
  DataEntity,
  ServerErrorEntity,
  type AbstractEntity,
} from './entities';

interface ServerRequest {
  originalUrl?: string;
  url?: string;
}

interface ServerResponse<Sent> {
  status(code: number): unknown;
  send(body: AbstractEntity): Sent;
}

/** The message key, the message and the additional data of an error reply. */
type ErrorDetails = [messageKey?: string, message?: string, extra?: unknown];

/** Answers a request with an envelope; business errors go out with the status 200. */
export class ResponseComposer<Sent = unknown> {
  readonly #url?: string;
  readonly #response: ServerResponse<Sent>;

  constructor(request: ServerRequest, response: ServerResponse<Sent>) {
    this.#url = request.originalUrl || request.url;
    this.#response = response;
  }

  #send(status: number, entity: AbstractEntity): Sent {
    this.#response.status(status);
    return this.#response.send(entity);
  }

  serverError(messageKey = 'SERVER_ERROR', message?: string, extra?: unknown): Sent {
    return this.#send(500, new ServerErrorEntity(this.#url, messageKey, message, extra));
  }

  badRequest(messageKey = 'BAD_REQUEST', message?: string, extra?: unknown): Sent {
    return this.#send(400, new BadRequestEntity(this.#url, messageKey, message, extra));
  }

  businessExecption(businessCode: number, ...details: ErrorDetails): Sent {
    return this.#send(200, new BusinessExceptionEntity(this.#url, businessCode, ...details));
  }

  data(data?: unknown, extra?: unknown): Sent {
    return this.#send(200, new DataEntity(this.#url, data, extra));
  }

  ok(data?: unknown, extra?: unknown): Sent {
    return this.data(data, extra);
  }

  missing(...details: ErrorDetails): Sent {
    return this.businessExecption(BusinessCode.Missing, ...details);
  }

  invalid(...details: ErrorDetails): Sent {
    return this.businessExecption(BusinessCode.Invalid, ...details);
  }

  alreadyExists(...details: ErrorDetails): Sent {
    return this.businessExecption(BusinessCode.AlreadyExists, ...details);
  }

  notExists(...details: ErrorDetails): Sent {
    return this.businessExecption(BusinessCode.NotExists, ...details);
  }

  noPermission(...details: ErrorDetails): Sent {
    return this.businessExecption(BusinessCode.NoPermission, ...details);
  }
}

type Operation = keyof ResponseComposer;

function forward<Name extends Operation>(name: Name) {
  return <Sent>(
    request: ServerRequest,
    response: ServerResponse<Sent>,
    ...args: Parameters<ResponseComposer<Sent>[Name]>
  ): Sent => {
    const composer = new ResponseComposer(request, response);
    return Reflect.apply(composer[name], composer, args);
  };
}

/** The same operations for callers that pass the request and the response each time. */
export class ResponseComposerLegacy {
  static serverError = forward('serverError');
  static badRequest = forward('badRequest');
  static businessExecption = forward('businessExecption');
  static data = forward('data');
  static ok = forward('ok');
  static missing = forward('missing');
  static invalid = forward('invalid');
  static alreadyExists = forward('alreadyExists');
  static notExists = forward('notExists');
  static noPermission = forward('noPermission');
}
