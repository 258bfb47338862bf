import type {
  ItemPolicyResult,
  ItemRankEntry,
  ItemRanking,
  SubscribeDetailPage,
  SubscribeEmoticon,
  SubscribeHistoryPage,
  SubscribeHistoryRecord,
  SubscribeInfo,
  SubscribeStatus,
  SubscribeStyleInfo,
} from '@/api/records/items';
import { flag, number, optional, read, text } from '../http/fields';
import { readPaging, toHistoryPage } from '../http/paging';
import { membersOnly } from '../http/visitor';
import type { SignedIn, Visitor } from '../http/visitor';
import { toDateText } from '../records/toDateText';
import { hasForbiddenWord, LONGEST_CHAT, toChatText } from '../relay/chatText';
import { say } from '../texts/say';
import type { TextKey } from '../texts/say';
import { getChannel, ownChannels } from '../world/channels';
import { endOf, findSubscription, noteGift, isRunning, monthsOf, sponsorsOf, SUBSCRIPTION_DAYS } from '../world/items';
import type { Purchase, Subscription } from '../world/items';
import { isAdult } from '../world/members';
import { Refusal } from '../world/Refusal';
import { badgeSeeds, emoticonSeeds } from '../world/seed/items';
import type { Routes } from './Service';

interface Named {
  Params: { channelId: string };
}

const USED = 0;
const IN_USE = 1;
const WAITING = 2;

/** Subscriptions, gems and rankings. Refusals of paid items are successes with a `code`. */
export const itemRoutes: Routes = (api, { world, relay }) => {
  const toEmoticons = (visitor: Visitor): SubscribeEmoticon[] =>
    emoticonSeeds.map(({ keyword }) => ({
      emoticonKeyword: keyword,
      emoticonImgUrl: visitor.address(`/pictures/emoticon/${keyword}.webp`),
    }));

  const toBadge = (month: number, visitor: Visitor) => visitor.address(`/pictures/badge/${month}.webp`);

  const toResult = (code: TextKey | '', { language }: Visitor): ItemPolicyResult => ({
    statusCode: 200,
    code,
    message: code && say(code, language),
  });

  const firstPolicy = ({ member, channel }: SignedIn, channelId: string): TextKey | '' => {
    const wanted = getChannel(world, channelId);
    if (wanted.userNumber === channel.userNumber) return 'ITE10009';
    if (!wanted.hasPaidItems) return 'ITE10000';
    return isAdult(member, world.now()) ? '' : 'ITE10001';
  };

  const payPolicy = ({ channel }: SignedIn, channelId: string): TextKey | '' => {
    const wanted = getChannel(world, channelId);
    if (channel.status === 'CHANNEL_STATUS_BLACK') return 'ITE10002';
    if (world.blacklisted.has(channelId, channel.channelId)) return 'ITE10005';
    return wanted.status === 'CHANNEL_STATUS_ACTIVE' ? '' : 'ITE10003';
  };

  const toHistoryRecord = (subscription: Subscription, visitor: Visitor): SubscribeHistoryRecord => {
    const { idx, from, to, isShown, purchases } = subscription;
    const { nickname, picture } = getChannel(world, to);
    return {
      subscribeIdx: idx,
      profileImgUrl: visitor.address(picture),
      fromChannelId: from,
      toChannelId: to,
      toChannelName: nickname,
      usingSubscription: isRunning(subscription, world.now()) ? 1 : 0,
      startSubscribeDate: toDateText(purchases[0]!.start),
      endSubscribeDate: toDateText(endOf(subscription)),
      waitSubscriptionCount: purchases.filter(({ start }) => start > world.now()).length,
      subMonth: monthsOf(subscription, world.now()),
      subActive: isShown,
      cost: purchases.at(-1)!.price,
      payCurrency: purchases.at(-1)!.currency,
      isRegularSubscription: false,
    };
  };

  const ownSubscriptions = (signedIn: SignedIn): Subscription[] => {
    const own = ownChannels(world, signedIn.member.userNumber).map(({ channelId }) => channelId);
    return world.subscriptions.filter(({ from }) => own.includes(from));
  };

  api.get<Named>('/item/subscribe/subscribe-info/:channelId', (request): { subscribeInfo: SubscribeInfo } => {
    membersOnly(request);
    const badges = badgeSeeds.map(({ month }) => ({
      badgeMonth: month - 1,
      badgeImgUrl: toBadge(month, request.visitor),
    }));
    return { subscribeInfo: { subscribeBadgeList: badges, subscribeEmoticonList: toEmoticons(request.visitor) } };
  });

  api.get('/item/subscribe/badge-nick-color', ({ visitor }): SubscribeStyleInfo => ({
    subNickColor: '#f2a65a',
    BadgeInfo: badgeSeeds.map(({ month }) => ({ subMonth: month - 1, badgeUrl: toBadge(month, visitor) })),
  }));

  api.get('/item/subscribe/emoticonList/:channelId', ({ visitor }) => ({
    subscribeEmoticonList: toEmoticons(visitor),
  }));

  api.get<Named>('/item/subscribe/check-subscribe-status/:channelId', (request): SubscribeStatus => {
    const signedIn = membersOnly(request);
    const { channelId } = request.params;
    const ownId = signedIn.channel.channelId;
    return {
      isMonthlySubscription: false,
      isActiveSubscribe: isRunning(findSubscription(world, ownId, channelId), world.now()),
      isSubByOtherChannel: ownSubscriptions(signedIn).some(
        (subscription) =>
          subscription.from !== ownId && subscription.to === channelId && isRunning(subscription, world.now()),
      ),
    };
  });

  for (const item of ['subscribe', 'gem']) {
    api.get<Named>(`/item/firstPolicy/${item}/:channelId`, (request) =>
      toResult(firstPolicy(membersOnly(request), request.params.channelId), request.visitor),
    );
    api.get<Named>(`/item/payPolicy/${item}/:channelId`, (request) =>
      toResult(payPolicy(membersOnly(request), request.params.channelId), request.visitor),
    );
  }

  api.get('/item/subscribe/subscribe-history', (request): SubscribeHistoryPage => {
    const { channelId } = read(request.query, { channelId: optional(text) });
    const own = ownSubscriptions(membersOnly(request)).filter(({ from }) => !channelId || from === channelId);
    const { data, total } = toHistoryPage(own.reverse(), readPaging(request.query), (subscription) =>
      toHistoryRecord(subscription, request.visitor),
    );
    return { total, subscribeHistoryList: data };
  });

  api.get('/item/subscribe/subscription-history', (request): SubscribeDetailPage => {
    const { subscribeIdx } = read(request.query, { subscribeIdx: number });
    const subscription = ownSubscriptions(membersOnly(request)).find(({ idx }) => idx === subscribeIdx);
    if (!subscription) throw new Refusal('API1002');
    const statusOf = ({ start, end }: Purchase) =>
      end <= world.now() ? USED : start <= world.now() ? IN_USE : WAITING;
    const purchases = [...subscription.purchases].reverse();
    const { data, total } = toHistoryPage(purchases, readPaging(request.query), (purchase) => ({
      idx: purchase.idx,
      payDate: toDateText(purchase.paidAt),
      subTerm: SUBSCRIPTION_DAYS,
      isRegularSub: false,
      price: purchase.price,
      payCurrency: purchase.currency,
      orderNo: purchase.transactionId,
      status: statusOf(purchase),
      subStartDate: toDateText(purchase.start),
      subEndDate: toDateText(purchase.end),
      cancelDate: '',
      pg: purchase.gateway,
    }));
    return { total, subscribeHistory: toHistoryRecord(subscription, request.visitor), subscriptionHistoryList: data };
  });

  api.put('/item/subscribe/active', (request) => {
    const { subscribeIdx, subActiveStatus } = read(request.body, { subscribeIdx: number, subActiveStatus: flag });
    const subscription = ownSubscriptions(membersOnly(request)).find(({ idx }) => idx === subscribeIdx);
    if (!subscription) throw new Refusal('API1002');
    subscription.isShown = subActiveStatus;
    return {};
  });

  api.post('/item/subscribe/report', (request) => {
    const { channel } = membersOnly(request);
    const { toReportChannelId, reportType } = read(request.body, { toReportChannelId: text, reportType: number });
    const reported = `benefits ${reportType} ${getChannel(world, toReportChannelId).channelId}`;
    if (world.reports.has(channel.channelId, reported)) return toResult('ITE30004', request.visitor);
    world.reports.add(channel.channelId, reported, world.now());
    return toResult('', request.visitor);
  });

  api.get('/item/gem/possess-gem', (request) => ({ totalGem: membersOnly(request).member.gems }));

  api.post('/item/gem/gift-gem', (request) => {
    const signedIn = membersOnly(request);
    const { toChannelId, gemCount, ...sent } = read(request.body, {
      toChannelId: text,
      gemCount: number,
      message: text,
    });
    const { channel, member } = signedIn;
    const receiver = getChannel(world, toChannelId);
    const refusal = firstPolicy(signedIn, toChannelId) || payPolicy(signedIn, toChannelId);
    if (refusal) return toResult(refusal, request.visitor);
    if (!Number.isInteger(gemCount) || gemCount < 1) throw new Refusal('API1000', { field: 'gemCount' });
    if (gemCount > member.gems) return toResult('ITE10006', request.visitor);
    if (sent.message.length > LONGEST_CHAT) throw new Refusal('API1000', { field: 'message' });
    // The chat's rules hold for the message as the chat will show it.
    const message = toChatText(sent.message) ?? '';
    // Somebody who is banned from the chat can still give gems, but without a message.
    if (message && world.chatBans.has(toChannelId, channel.channelId)) return toResult('ITE10005', request.visitor);
    const forbidden = receiver.chat.forbiddenWords.map(({ word }) => word);
    if (hasForbiddenWord(message, forbidden)) return toResult('ITE10008', request.visitor);
    const [viewerId, channelId] = [channel.channelId, receiver.channelId];
    member.gems -= gemCount;
    noteGift(world, { from: viewerId, to: channelId, gems: gemCount, message });
    relay.giftGems({ channelId, viewerId, count: gemCount, message });
    return toResult('', request.visitor);
  });

  /** The studio asks for the ranking before it knows its channel, and then names none. */
  api.get('/item/ranking', (): ItemRanking => ({ weeklyRank: [], monthlyRank: [] }));

  api.get<Named>('/item/ranking/:channelId', ({ params }): ItemRanking => {
    const rank = (days: number): ItemRankEntry[] =>
      sponsorsOf(world, params.channelId, days).map(({ viewerId, gems }, index) => ({
        rank: index + 1,
        channelNickName: getChannel(world, viewerId).nickname,
        score: gems,
      }));
    return { weeklyRank: rank(7), monthlyRank: rank(30) };
  });
};
