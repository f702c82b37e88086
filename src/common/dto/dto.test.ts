import {
  AbstractEntity,
  BadRequestEntity,
  BaseSystemExceptionEntity,
  BusinessExceptionEntity,
  DataEntity,
  Deserializer,
  ResponseComposer,
  ResponseComposerLegacy,
  ServerErrorEntity,
} from '.';

const response = () => {
  const sent: unknown[] = [];
  const send = (body: unknown) => {
    sent.push(JSON.parse(JSON.stringify(body)));
    return 'sent';
  };
  return { sent, send, status: (code: number) => sent.push(code) };
};

beforeEach(() => {
  jest.useFakeTimers({ now: 1000 });
});

test('data goes out in an envelope whose members stand in order', () => {
  expect(JSON.stringify(new DataEntity('/a', 0))).toBe(
    '{"code":2181054464,"url":"/a","data":0,"timestamp":1000,"dtoVersion":"1.0"}',
  );
});

test('errors go out with their status, code and message key', () => {
  const { sent, ...res } = response();
  const composer = new ResponseComposer({ originalUrl: '/a', url: '/b' }, res);
  expect(composer.missing()).toBe('sent');
  composer.serverError();
  composer.badRequest('NAME', 'Name?', { field: 'name' });
  ResponseComposerLegacy.noPermission({ url: '/b' }, res, 'FORBIDDEN');
  const body = { url: '/a', timestamp: 1000, dtoVersion: '1.0' };
  expect(sent).toEqual([
    200,
    { ...body, code: 2181054465, messageKey: 'Unkonwn' },
    500,
    { ...body, code: 2231373826, messageKey: 'SERVER_ERROR' },
    400,
    { ...body, code: 2214596611, messageKey: 'NAME', message: 'Name?', extra: { field: 'name' } },
    200,
    { ...body, url: '/b', code: 2181054469, messageKey: 'FORBIDDEN' },
  ]);
});

test.each([
  [0x82004000, DataEntity, { data: [1] }],
  [0x82004003, BusinessExceptionEntity, { businessCode: 3, messageKey: 'Unkonwn' }],
  [0x84001003, BadRequestEntity, { messageKey: 'Unknow' }],
  [0x85001001, ServerErrorEntity, { messageKey: 'Unknow' }],
  [0x84031001, BaseSystemExceptionEntity, { messageKey: 'Unknow' }],
])('the code %d is read back', (code, Entity, members) => {
  const reply = { data: { code, url: '/a', data: [1], dtoVersion: '1.0' } };
  const entity = new Deserializer(reply).deserialize();
  expect(entity.constructor).toBe(Entity);
  expect(entity).toMatchObject({ url: '/a', raw: reply, ...members });
});

test.each([
  [undefined, 'Can not deserialize'],
  [{ code: 0x82004000 }, 'Can not deserialize'],
  [{ code: 0x82004000, dtoVersion: '2.0' }, 'Can not deserialize'],
  [{ code: 0x02004000, dtoVersion: '1.0' }, 'Invalied code'],
  [{ dtoVersion: '1.0' }, 'Invalied code'],
])('the body %j is refused', (data, message) => {
  expect(() => new Deserializer({ data }).deserialize()).toThrow(
    expect.objectContaining({ name: 'DTOError', message }),
  );
});

test('only data is a success', () => {
  const entities = [new DataEntity('/a'), new BusinessExceptionEntity('/a', 1)];
  expect(entities.map((entity) => entity.isOk())).toEqual([true, false]);
  expect(entities.map((entity) => entity.isBusinessException())).toEqual([false, true]);
});

test('a code comes apart', () => {
  const parts = { httpCode: 500, categoryCode: 1, innerCode: 2 };
  expect(AbstractEntity.decodeCode(0x85001002)).toEqual(parts);
});
