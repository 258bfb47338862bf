import type { BillingPage, BillingProductList, GemChargingRecord, PaymentResult } from '@/api/records/billing';
import type { ChannelInfo } from '@/api/records/channel';
import type { SubscribeDetailPage, SubscribeHistoryPage } from '@/api/records/items';
import { toViewerInfo } from '../relay/toViewerInfo';
import { createService } from '../server';
import type { RunningService } from '../server';
import { TestClient } from '../testClient';

const form = 'application/x-www-form-urlencoded';
let service: RunningService;
let bob: TestClient;

beforeAll(async () => {
  service = await createService();
  bob = new TestClient(service);
  await bob.signIn('bob');
});
afterAll(() => service.stop());

it('grants a subscription once for each store transaction, and lets it be hidden', async () => {
  const pay = () => {
    const order = { account: 'phone', productId: 'subscription', requestId: '', price: 169, currency: 'THB' as const };
    return service.world.store.buy(order);
  };
  const send = async (payment: object, chnnlNo = 'bob', buyer = bob) => {
    const sent = { payment, service: { chnnlNo, rchnnlNo: 'wei' } };
    return (await buyer.post<PaymentResult>('/billing/payment/inApp/google', sent)).body.result;
  };
  const relation = async () => (await bob.get<ChannelInfo>('/channel/info/wei')).body.myChannelRelatedInfo;
  const history = async () => {
    const { body } = await bob.get<SubscribeHistoryPage>('/item/subscribe/subscribe-history?limit=10&page=1');
    return body.subscribeHistoryList[0]!;
  };

  const [first, second] = [pay(), pay()];
  const forged = { ...first, transactionReceipt: 'forged' };
  expect([await send(forged), await send(first, 'ann'), (await relation()).isSubscriber]).toEqual([1, 1, false]);
  expect([await send(first), await send(first), await send(second)]).toEqual([0, 0, 0]);
  const tom = new TestClient(service, 'device-tom');
  await tom.signIn('tom');
  expect([await send(first, 'tom', tom), await send(first, 'bob', tom)]).toEqual([1, 1]);
  const news = { type: 'subscribe', message: { subMonth: 0 } };
  expect(service.world.channels.get('wei')!.newsfeed).toMatchObject([news, news]);
  expect(toViewerInfo(service.world, 'wei', 'bob').subscribeMonth).toBe(0);
  expect(await relation()).toMatchObject({ isSubscriber: true, isFollow: true });
  const { subscribeIdx, ...record } = await history();
  expect(record).toMatchObject({ toChannelId: 'wei', fromChannelId: 'bob', subMonth: 1, waitSubscriptionCount: 1, payCurrency: 'THB' });
  const path = `/item/subscribe/subscription-history?limit=10&page=1&subscribeIdx=${subscribeIdx}`;
  const { subscriptionHistoryList } = (await bob.get<SubscribeDetailPage>(path)).body;
  expect(subscriptionHistoryList.map(({ status }) => status)).toEqual([2, 1]);

  await bob.ask('PUT', '/item/subscribe/active', { subscribeIdx, subActiveStatus: false });
  expect((await relation()).isSubscriber).toBe(false);
});

it('gives a purchase of a channel that was deleted meanwhile to the one that the member has now', async () => {
  const ann = new TestClient(service, 'device-2');
  await ann.signIn('ann');
  ann.token = (await ann.post<{ accessToken: string }>('/member/channel/switch', { channelId: 'annsings' })).body.accessToken;
  const order = { account: 'phone', productId: 'subscription', requestId: '', price: 169, currency: 'THB' as const };
  const payment = service.world.store.buy(order);
  await ann.ask('DELETE', '/member/channel');
  const sent = { payment, service: { chnnlNo: 'annsings', rchnnlNo: 'wei' } };
  expect((await ann.post<PaymentResult>('/billing/payment/inApp/google', sent)).body.result).toBe(0);
  expect(toViewerInfo(service.world, 'wei', 'ann').subscribeMonth).toBe(0);
});

it('books gems when they are paid, once, and confirms them to who asks', async () => {
  const gems = async () => (await bob.get('/item/gem/possess-gem')).body.totalGem;
  const check = async (orderNo: string) => (await bob.post('/billing/payment/gem/check', { orderNo })).status;
  const charged = async () => (await bob.get<BillingPage<GemChargingRecord>>('/billing/list/gem-charging')).body.total;
  const before = Number(await gems());
  const { token } = (await bob.post('/billing/payment/gem/token', { gem: { itemNo: 12, itemCnt: 99999 } })).body;
  const order = service.world.gemOrders.find((each) => each.token === token)!;
  expect([await check(order.orderNo), await gems(), await charged()]).toEqual([402, before, 0]);
  const page = { method: 'POST', url: `/pay-station/paystation4/?token=${token}` } as const;
  const press = (choice: string) =>
    service.pages.inject({ ...page, payload: `choice=${choice}`, headers: { 'content-type': form } });
  expect([(await press('leave')).headers.location, await gems()]).toEqual([undefined, before]);
  const paid = `kivo://payment/redirect?invoice_id=${order.orderNo}`;
  expect([(await press('pay')).headers.location, (await press('pay')).headers.location]).toEqual([paid, paid]);
  expect([await check(order.orderNo), await check(order.orderNo)]).toEqual([200, 200]);
  expect([await gems(), await charged()]).toEqual([before + 250, 1]);
});

it('sells what the latest dialog of a phone was about, once', async () => {
  const ask = async (method: 'PUT' | 'POST', path: string, requestId: string) => {
    const payload = { productId: 'subscription', requestId };
    return (await service.app.inject({ method, url: `/store/tabs/${path}`, payload })).statusCode;
  };
  for (const tab of ['first', 'second']) await ask('PUT', 'dialog', tab);
  const answers = [];
  for (const tab of ['first', 'second', 'second']) answers.push(await ask('POST', 'purchases', tab));
  expect(answers).toEqual([409, 200, 409]);
});

it('sells in baht to visitors from Thailand', async () => {
  service.control.setCountry({ countryCode: 'TH' });
  const { currency, item } = (await bob.get<BillingProductList>('/billing/product/gem')).body;
  expect([currency, item?.[0]?.itemPrice]).toEqual(['฿', 35]);
  await bob.post('/billing/payment/gem/token', { gem: { itemNo: 11 } });
  expect(service.world.gemOrders.at(-1)).toMatchObject({ price: 35, currency: 'THB' });
});
