import type {
  BillingPage,
  BillingProduct,
  BillingProductList,
  GemChargingRecord,
  GemGiftRecord,
  PaymentResult,
} from '@/api/records/billing';
import { group, number, optional, read, text, written } from '../http/fields';
import { readPaging, toHistoryPage } from '../http/paging';
import { membersOnly } from '../http/visitor';
import { toDateText } from '../records/toDateText';
import { PAYMENT_DONE } from '../website/returnPages';
import { addNews, getChannel, isActive, ownChannels } from '../world/channels';
import { checkGems, chatMonthsOf, findPurchased, subscribe, SUBSCRIPTION_DAYS } from '../world/items';
import { currencyOf, signOf } from '../world/prices';
import { Refusal } from '../world/Refusal';
import { gemPackSeeds, SUBSCRIPTION_ID, subscriptionPrice } from '../world/seed/items';
import type { Routes } from './Service';

const SUBSCRIPTION: Omit<BillingProduct, 'itemPrice'> = {
  itemNo: 1,
  itemNmKo: '30일 구독',
  itemNmEn: '30-day subscription',
  itemNmTh: 'สมัครสมาชิก 30 วัน',
  itemNmChg: '30天订阅',
  itemNmChb: '30天訂閱',
  sku: SUBSCRIPTION_ID,
};

export const billingRoutes: Routes = (api, { world, relay }) => {
  api.get('/billing/product/subscription', (request): BillingProductList => {
    membersOnly(request);
    const currency = currencyOf(world);
    return { item: [{ ...SUBSCRIPTION, itemPrice: subscriptionPrice[currency] }], currency: signOf(currency) };
  });

  api.get('/billing/product/gem', (request): BillingProductList => {
    membersOnly(request);
    const currency = currencyOf(world);
    const item = gemPackSeeds.map(({ itemNo, gems, price, isBest }) => ({
      itemNo,
      itemNmKo: `젬 ${gems}개`,
      itemNmEn: `${gems} Gems`,
      itemNmTh: `${gems} Gem`,
      itemNmChg: `${gems} 宝石`,
      itemNmChb: `${gems} 寶石`,
      gemCnt: gems,
      itemPrice: price[currency],
      itemImgMo: request.visitor.address(`/pictures/gem/${gems}.webp`),
      hirightCd: isBest ? 1 : 0,
    }));
    return { item, currency: signOf(currency) };
  });

  /**
   * Only what the store knows counts. A purchase goes to the channel that bought it, whichever the member uses now, unless
   * that one has been deleted since.
   */
  for (const store of ['apple', 'google']) {
    api.post(`/billing/payment/inApp/${store}`, (request): PaymentResult => {
      const { member, channel } = membersOnly(request);
      const { payment, service } = read(request.body, {
        payment: group({ transactionReceipt: written(20_000), transactionId: written(200) }),
        service: group({ chnnlNo: text, rchnnlNo: text }),
      });
      const purchase = world.store.verify(payment.transactionReceipt, payment.transactionId);
      if (!purchase) return { result: 1, msg: 'The store does not know this purchase.' };
      const { transactionId, price, currency } = purchase;
      const known = findPurchased(world, transactionId);
      const buyerId = known?.from ?? service.chnnlNo;
      const buyer = ownChannels(world, member.userNumber).find((own) => own.channelId === buyerId);
      if (!buyer) return { result: 1, msg: 'Somebody else bought this.' };
      if (known) return { result: 0, msg: '' };
      const { channelId } = getChannel(world, service.rchnnlNo);
      const viewerId = (isActive(buyer) ? buyer : channel).channelId;
      const subscription = subscribe(world, {
        from: viewerId,
        to: channelId,
        transactionId,
        price,
        currency,
        gateway: store,
      });
      world.follows.add(viewerId, channelId, world.now());
      const subMonth = chatMonthsOf(subscription, world.now());
      addNews(world, channelId, { type: 'subscribe', viewerId, message: { subMonth } });
      relay.subscribe({ channelId, viewerId, subDays: SUBSCRIPTION_DAYS, isRegularSubscribe: false });
      return { result: 0, msg: '' };
    });
  }

  /** Names, counts and prices come from the product, whatever the client says. */
  api.post('/billing/payment/gem/token', (request) => {
    const { member } = membersOnly(request);
    const isBrowser = request.headers.origin !== undefined;
    const { gem } = read(request.body, { gem: group({ itemNo: number }) });
    const pack = gemPackSeeds.find(({ itemNo }) => itemNo === gem.itemNo);
    if (!pack) throw new Refusal('API1002');
    const idx = world.nextNumber();
    const token = world.newSecret();
    const { gems, price } = pack;
    const currency = currencyOf(world);
    world.gemOrders.push({
      idx,
      token,
      orderNo: `G${world.now()}${idx}`,
      userNumber: member.userNumber,
      gems,
      price: price[currency],
      currency,
      returnAddress: isBrowser ? request.visitor.address(PAYMENT_DONE) : `kivo:/${PAYMENT_DONE}`,
    });
    return { token };
  });

  api.post('/billing/payment/gem/check', (request) => {
    checkGems(world, membersOnly(request).member, read(request.body, { orderNo: text }).orderNo);
    return {};
  });

  api.get('/billing/list/gem-charging', (request): BillingPage<GemChargingRecord> => {
    const { userNumber } = membersOnly(request).member;
    const paid = world.gemOrders.filter((order) => order.userNumber === userNumber && order.paidAt);
    paid.sort((a, b) => b.paidAt! - a.paidAt!);
    return toHistoryPage(paid, readPaging(request.query), ({ idx, orderNo, gems, price, currency, ...order }) => ({
      idx,
      orderNo,
      payDate: toDateText(order.paidAt!),
      gemCnt: gems,
      payPrice: price,
      payCur: currency,
      payStatus: order.cancelledAt ? 1 : 0,
      payMth: 'xsolla',
      itemNm: String(gems),
      cancelDate: order.cancelledAt ? toDateText(order.cancelledAt) : '',
      itemPrice: price,
      itemCur: currency,
    }));
  });

  api.get('/billing/list/gem-gift', (request): BillingPage<GemGiftRecord> => {
    const own = ownChannels(world, membersOnly(request).member.userNumber).map(({ channelId }) => channelId);
    const { chnnlNo } = read(request.query, { chnnlNo: optional(text) });
    const given = world.gifts.filter(({ from }) => own.includes(from) && (!chnnlNo || from === chnnlNo));
    given.sort((a, b) => b.at - a.at);
    return toHistoryPage(given, readPaging(request.query), ({ from, to, gems, at }) => ({
      giftDate: toDateText(at),
      giftStatus: 0,
      rchnnlNo: to,
      rgemCnt: gems,
      schnnlNo: from,
      rProfileImage: request.visitor.address(getChannel(world, to).picture),
    }));
  });
};
