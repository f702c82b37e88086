import { enumeration, type EnumValue } from '../enumeration';

export const Category = enumeration({
  Unknown: 0,
  Runtime: 1,
  Permission: 2,
  Validation: 3,
  Business: 4,
  Limitation: 9,
  Rpc: 10,
  MySQL: 11,
  Mongo: 12,
  Redis: 13,
  RabbitMQ: 14,
  Push: 15,
});
export type Category = EnumValue<typeof Category>;

export const BusinessCode = enumeration({
  Ok: 0,
  Missing: 1,
  Invalid: 2,
  AlreadyExists: 3,
  NotExists: 4,
  NoPermission: 5,
});
export type BusinessCode = EnumValue<typeof BusinessCode>;

export const Errors = enumeration({ Unknown: 1, ServerError: 2, BadRequest: 3 });
export type Errors = EnumValue<typeof Errors>;

const MARK = 0x80000000;

/** Packs a result into 32 bits; the HTTP status is written in hexadecimal digits, 500 as 0x500. */
export function createCodeLegacy(status: number, category: number, innerCode: number): number {
  // Shifting would make the number negative.
  return MARK + status * 0x10000 + category * 0x1000 + innerCode;
}

export function createBusinessCode(businessCode: number = BusinessCode.Ok): number {
  return createCodeLegacy(0x200, Category.Business, businessCode);
}

export function createSystemExceptionCode(
  status = 0x500,
  category: number = Category.Runtime,
  error: number = Errors.Unknown,
): number {
  return createCodeLegacy(status, category, error);
}

export function checkCode(code: number | undefined): code is number {
  return ((code ?? 0) & MARK) !== 0;
}

export function getHttpCode(code: number): number {
  return Number(((code >>> 16) & 0xfff).toString(16));
}

export function getCategoryCode(code: number): number {
  return (code >>> 12) & 0xf;
}

export function getInnerCode(code: number): number {
  return code & 0xfff;
}

export function decodeCode(code: number) {
  return {
    httpCode: getHttpCode(code),
    categoryCode: getCategoryCode(code),
    innerCode: getInnerCode(code),
  };
}
