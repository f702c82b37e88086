import * as common from '.';

test('the namespaces are closed and share their tables', () => {
  const { _, biz, bizLog, constant, date, dto, utils } = common;
  for (const table of [_, biz, biz.survey, biz.measurement, bizLog, constant, date, dto, utils]) {
    expect(Object.isFrozen(table)).toBe(true);
    expect('constructor' in table).toBe(false);
  }
  expect(bizLog.Module).toBe(constant.MODULE_NAME_MAPPER);
  expect(utils.TaskStatus).toBe(common.TaskStatus);
  expect(date.dateFormat).toBe(common.dateFormat);
});

test('browsers are told apart', () => {
  const safari =
    'Mozilla/5.0 (iPhone; CPU iPhone OS 16_5 like Mac OS X) AppleWebKit/605.1.15 (KHTML, like Gecko) Version/16.5 Mobile/15E148 Safari/604.1';
  expect(common.NavigatorUserAgent(safari)).toEqual({
    system: 'ios',
    systemVs: '16.5',
    platform: 'mobile',
    engine: 'webkit',
    engineVs: '605.1.15',
    supporter: 'safari',
    supporterVs: '16.5',
  });
  const explorer = 'Mozilla/5.0 (Windows NT 6.1; Trident/7.0; rv:11.0) like Gecko';
  expect(common.NavigatorUserAgent(explorer)).toMatchObject({
    system: 'windows',
    systemVs: '7',
    platform: 'desktop',
    supporter: 'IE',
    supporterVs: '11.0',
  });
  const opera =
    'Mozilla/5.0 (X11; Linux x86_64) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/100.0 Safari/537.36 OPR/86.0';
  expect(common.NavigatorUserAgent(opera)).toMatchObject({
    system: 'linux',
    systemVs: 'unknown',
    supporter: 'opera',
    supporterVs: '86.0',
  });
  expect(common.NavigatorUserAgent('curl')).toEqual({
    system: 'unknow',
    systemVs: 'unknown',
    platform: 'unknow',
    engine: 'unknow',
    engineVs: 'unknow',
    supporter: 'unknow',
    supporterVs: 'unknow',
  });
});
