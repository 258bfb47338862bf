import { addNews } from './channels';
import type { Member } from './members';
import type { Currency } from './prices';
import { Refusal } from './Refusal';
import { DAY } from './times';
import type { World } from './World';

export interface Gift {
  from: string;
  to: string;
  gems: number;
  message: string;
  at: number;
}

/** A pack of gems that a member wants. It is theirs as soon as the pay station is paid. */
export interface GemOrder {
  idx: number;
  userNumber: number;
  /** Opens the pay station. */
  token: string;
  orderNo: string;
  gems: number;
  price: number;
  currency: Currency;
  /** Where the pay station returns to. */
  returnAddress: string;
  paidAt?: number;
  cancelledAt?: number;
}

export interface Subscription {
  idx: number;
  from: string;
  to: string;
  /** False when the member hides the subscription and enters the channel's chat as an ordinary viewer. */
  isShown: boolean;
  purchases: Purchase[];
}

/** One paid period. */
export interface Purchase {
  idx: number;
  transactionId: string;
  paidAt: number;
  start: number;
  end: number;
  price: number;
  currency: Currency;
  gateway: string;
}

export const SUBSCRIPTION_DAYS = 30;

export const findSubscription = (world: World, from: string | undefined, to: string): Subscription | undefined =>
  world.subscriptions.find((subscription) => subscription.from === from && subscription.to === to);

export const endOf = ({ purchases }: Subscription): number => purchases.at(-1)?.end ?? 0;

export const isRunning = (subscription: Subscription | undefined, now: number): subscription is Subscription =>
  subscription !== undefined && endOf(subscription) > now;

/** Paid periods that have begun: 1 in the first month. */
export const monthsOf = ({ purchases }: Subscription, now: number): number =>
  purchases.filter(({ start }) => start <= now).length;

/** Chats, their badges and the news feed count from 0 for the first month. */
export const chatMonthsOf = (subscription: Subscription, now: number): number => monthsOf(subscription, now) - 1;

/** What was bought by a transaction, which a store sends again until the application has closed it. */
export const findPurchased = (world: World, transactionId: string): Subscription | undefined =>
  world.subscriptions.find(({ purchases }) => purchases.some((purchase) => purchase.transactionId === transactionId));

/** A period is added behind those already paid. */
export function subscribe(
  world: World,
  { from, to, ...payment }: Pick<Subscription, 'from' | 'to'> & Omit<Purchase, 'idx' | 'paidAt' | 'start' | 'end'>,
): Subscription {
  const now = world.now();
  let subscription = findSubscription(world, from, to);
  if (!subscription) {
    subscription = { idx: world.nextNumber(), from, to, isShown: true, purchases: [] };
    world.subscriptions.push(subscription);
  }
  const start = Math.max(now, endOf(subscription));
  subscription.purchases.push({
    idx: world.nextNumber(),
    paidAt: now,
    start,
    end: start + SUBSCRIPTION_DAYS * DAY,
    ...payment,
  });
  return subscription;
}

/** Takes the payment and fills the purse, once, whatever becomes of the application meanwhile. */
export function payGems(world: World, order: GemOrder) {
  const member = world.members.get(order.userNumber);
  if (order.paidAt || !member) return;
  order.paidAt = world.now();
  member.gems += order.gems;
}

/** Confirms an order of the member that was paid. */
export function checkGems(world: World, { userNumber }: Member, orderNo: string) {
  const order = world.gemOrders.find((each) => each.orderNo === orderNo && each.userNumber === userNumber);
  if (!order?.paidAt) throw new Refusal('ITE10007');
}

/** Notes a gift, from which the ranking and the streamer's news feed follow. */
export function noteGift(world: World, gift: Omit<Gift, 'at'>) {
  world.gifts.push({ ...gift, at: world.now() });
  addNews(world, gift.to, { type: 'gem', viewerId: gift.from, message: { gemCount: gift.gems } });
}

/** The channel's sponsors of the last days, most generous first. */
export function sponsorsOf(world: World, channelId: string, days: number): { viewerId: string; gems: number }[] {
  const since = world.now() - days * DAY;
  const gemsByViewer = new Map<string, number>();
  for (const { from, gems } of world.gifts.filter(({ to, at }) => to === channelId && at > since)) {
    gemsByViewer.set(from, (gemsByViewer.get(from) ?? 0) + gems);
  }
  return [...gemsByViewer].map(([viewerId, gems]) => ({ viewerId, gems })).sort((a, b) => b.gems - a.gems);
}
