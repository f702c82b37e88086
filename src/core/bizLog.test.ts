import { initBizLog, logBizStart } from '@/common/bizLog';
import { settle } from '@/testing/device';
import { nursery, signIn } from '@/testing/nursery';
import { getBizLogBasicInfo, saveBizLog } from './bizLog';

test('an audited operation tells the service its start and its outcome', async () => {
  initBizLog(getBizLogBasicInfo, saveBizLog);
  expect(getBizLogBasicInfo()).toMatchObject({ institutionId: 0, operatorEmail: '' });
  await signIn();
  const end = logBizStart('欠席連絡', '削除', { 園児: '結衣' });
  await end({ 結果: '成功' });
  await settle();

  const [start] = nursery.requests('POST operationLog/startOperationLog');
  const [outcome] = nursery.requests('POST operationLog/endOperationLog');
  expect(start).toMatchObject({
    headers: { ignoreretry: 'true' },
    body: {
      client: 'ZT',
      device: 'iOS 18.5(Apple iPhone 15)',
      operatorEmail: 'principal@hidamari.example',
      startContent: '{"園児":"結衣"}',
    },
  });
  expect(outcome?.body).toMatchObject({ endContent: '{"園児":"結衣","結果":"成功"}' });
  expect(outcome?.query).toEqual(start?.query);
});
