/** @jest-environment ./scripts/jest.service.mjs */
import { QueryClient } from '@tanstack/react-query';
import { waitFor } from '@testing-library/react';
import { findSubscription } from '@service/world/items';
import { service, signIn } from '@/api/testService';
import { ToastEventEmitter } from '@/design/toast/ToastEventEmitter';
import { purchases } from '@/platform/purchases';
import type { Purchase } from '@/platform/purchases/types';
import { useUserStore } from '@/stores/useUserStore';
import { buySubscription } from './buySubscription';
import { dropRecord, idOf } from './purchaseRecords';
import { verifyPurchase } from './verifyPurchase';

const { store } = service.world;
const client = new QueryClient();
const account = 'phone';
const price = 4.9;

/** The service's own store, whose buyer always pays. */
const request = jest.fn(async (productId: string, requestId: string): Promise<Purchase | undefined> =>
  store.buy({ account, productId, requestId, price, currency: 'USD' }),
);
const finish = jest.fn(async ({ transactionId }: Purchase) => store.finish(account, transactionId));
Object.assign(purchases, {
  getProduct: async () => ({ title: 'Subscription', currency: 'USD', price }),
  getUnfinished: async () => store.unfinished(account),
  request,
  finish,
});

const buy = (rchnnlNo: string, chnnlNo = useUserStore.getState().channel!.channelId) => {
  const { userInfo } = useUserStore.getState();
  const names = { itemNo: 1, itemNm: 'Subscription', nickNm: 'Buyer', ruserNickNm: 'Streamer', subsLocation: 'LIVE' };
  const order = { userNumber: userInfo!.userNumber, isFollow: true, service: { ...names, chnnlNo, rchnnlNo } };
  return buySubscription('subscription', order, client);
};

const verifyLeftovers = () => Promise.all(store.unfinished(account).map((purchase) => verifyPurchase(purchase, client)));
const periods = (from: string, to: string) => findSubscription(service.world, from, to)?.purchases.length ?? 0;
const posts = () => service.control.requests({ path: '/billing/payment/inApp/google' }).length;

beforeEach(async () => {
  jest.clearAllMocks();
  jest.spyOn(console, 'warn').mockImplementation();
  service.control.clearRequests();
  await signIn('bob');
});

it('lets nobody pay again for what the server has refused, and grants it to whom it was for', async () => {
  service.control.doubtReceipts({ times: 3 });
  expect([await buy('ann'), await buy('ann'), await buy('wei')]).toEqual(['refused', 'refused', 'refused']);
  expect([request.mock.calls.length, periods('bob', 'ann')]).toEqual([1, 0]);
  expect([await buy('ann'), periods('bob', 'ann'), store.unfinished(account)]).toEqual(['granted', 1, []]);
  expect(request).toHaveBeenCalledTimes(1);
  expect([await buy('wei'), periods('bob', 'wei')]).toEqual(['granted', 1]);
});

it('keeps a purchase for its buyer while somebody else buys, whose own holds them up alone', async () => {
  service.control.refuse({ path: '/billing/payment/inApp/google', code: 'API1000' });
  expect(await buy('cleo')).toBe('refused');
  await signIn('tom');
  expect([await verifyLeftovers(), await buy('cleo')]).toEqual([['waiting'], 'granted']);
  service.control.refuse({ path: '/billing/payment/inApp/google', code: 'API1000', times: 2 });
  expect([await buy('rio'), await buy('rio')]).toEqual(['refused', 'refused']);
  expect(request).toHaveBeenCalledTimes(3);
  await signIn('bob');
  expect([await buy('cleo'), periods('bob', 'cleo'), periods('tom', 'cleo')]).toEqual(['granted', 1, 1]);
  expect(request).toHaveBeenCalledTimes(3);
  await signIn('tom');
  expect(await buy('rio')).toBe('granted');
});

it('takes what is granted for bought, and closes the transaction later', async () => {
  finish.mockRejectedValueOnce(new Error('The store is busy'));
  expect([await buy('rio'), store.unfinished(account).length]).toEqual(['granted', 1]);
  expect([await verifyLeftovers(), store.unfinished(account), posts()]).toEqual([['granted'], [], 1]);
});

it('posts a purchase once that the store reports twice at a time', async () => {
  request.mockImplementationOnce(async (productId, requestId) => {
    const purchase = store.buy({ account, productId, requestId, price, currency: 'USD' });
    void verifyPurchase(purchase, client);
    return purchase;
  });
  expect([await buy('dex'), posts()]).toEqual(['granted', 1]);
});

it('takes a lost answer for no refusal', async () => {
  service.control.loseAnswer({ path: '/billing/payment/inApp/google' });
  expect([await buy('omar'), periods('bob', 'omar'), posts()]).toEqual(['granted', 1, 2]);
});

it.each([
  ['lost', 'waiting', 'gil'],
  ['given', 'granted', 'sora'],
])('tells the next member nothing of a purchase whose answer is %s', async (answer, verdict, streamer) => {
  const path = '/billing/payment/inApp/google';
  const told = jest.spyOn(ToastEventEmitter, 'add');
  if (answer === 'lost') service.control.loseAnswer({ path });
  service.control.slow({ path, milliseconds: 500 });
  const bought = buy(streamer);
  await waitFor(() => expect(request).toHaveBeenCalled());
  await signIn('tom');
  expect([await bought, posts(), told.mock.calls]).toEqual([verdict, 1, []]);
  service.control.clearFaults();
  await signIn('bob');
  await verifyLeftovers();
  expect([periods('bob', streamer), store.unfinished(account)]).toEqual([1, []]);
});

it('grants what was paid at the next sign-in to whom another device has signed out meanwhile', async () => {
  const { userNumber } = useUserStore.getState().userInfo!;
  service.control.doubtReceipts({ times: 1 });
  expect(await buy('yuna')).toBe('refused');
  for (const session of service.world.sessions.of(userNumber)) session.isEnded = true;
  expect(await buy('yuna')).toBe('waiting');
  await signIn('bob');
  expect([await verifyLeftovers(), periods('bob', 'yuna')]).toEqual([['granted'], 1]);
});

it('pays with what nobody remembers', async () => {
  store.buy({ account, productId: 'subscription', requestId: '', price, currency: 'USD' });
  expect([await verifyLeftovers(), posts()]).toEqual([['waiting'], 0]);
  expect([await buy('tara'), periods('bob', 'tara')]).toEqual(['granted', 1]);
  expect(request).not.toHaveBeenCalled();
});

it('takes what a channel paid that was deleted since for the present one', async () => {
  await signIn('ann');
  service.control.doubtReceipts({ times: 1 });
  expect(await buy('wei', 'annsings')).toBe('refused');
  service.world.channels.get('annsings')!.status = 'CHANNEL_STATUS_INACTIVE';
  expect([await buy('wei'), periods('ann', 'wei')]).toEqual(['granted', 1]);
  expect(request).toHaveBeenCalledTimes(1);
});

it("leaves what nobody remembers to its buyer when it isn't the member's", async () => {
  finish.mockRejectedValueOnce(new Error('The store is busy'));
  await buy('finn');
  await dropRecord(idOf(store.unfinished(account)[0]!));
  await signIn('tom');
  expect(await buy('finn')).toBe('refused');
  await signIn('bob');
  expect([await buy('finn'), store.unfinished(account)]).toEqual(['granted', []]);
  expect(request).toHaveBeenCalledTimes(1);
});
