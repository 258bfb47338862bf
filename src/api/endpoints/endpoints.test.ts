/** @jest-environment ./scripts/jest.service.mjs */
import { DEMO_PASSWORD } from '@service/world/seed/members';
import { settings } from '@/platform/settings';
import type { ApiFailure } from '../records/errors';
import { service, signIn } from '../testService';
import { Auth } from './Auth';
import { Category } from './Category';
import { Channel } from './Channel';
import { ChannelChat } from './ChannelChat';
import { ChannelComment } from './ChannelComment';
import { ChannelCommentReply } from './ChannelCommentReply';
import { Common } from './Common';
import { dashboard } from './dashboard';
import { Fcm } from './Fcm';
import { Item } from './Item';
import { List } from './List';
import { Log } from './Log';
import { MainApi } from './MainApi';
import { Member } from './Member';
import { MemberChannel } from './MemberChannel';
import type { GemOrder, StorePurchase } from './Payment';
import { Payment } from './Payment';
import { Post } from './Post';
import { Product } from './Product';
import { SearchApi } from './SearchApi';
import { StreamApi } from './StreamApi';
import { Verification } from './Verification';
import { VodApi } from './VodApi';
import { VodCommentApi } from './VodCommentApi';
import { VodReplyApi } from './VodReplyApi';

const { channels, posts, postComments, sessions, streams, videoComments } = service.world;
const [post] = [...posts.keys()] as [number];
const [comment] = postComments.under(post, 'latest').map(({ idx }) => idx) as [number];
const [remark, otherRemark] = videoComments.under(101, 'latest').map(({ idx }) => idx) as [number, number];
const [stream] = [...streams.keys()] as [number];
/** Ann's sign-in on another device. */
const login = sessions.of(channels.get('ann')!.userNumber).at(-1)!.idx;

const credentials = { email: 'ann@kivo.test', password: DEMO_PASSWORD };
const provided = { platform: 'google', accessToken: 'token' } as const;
const member = { birthday: '1999-04-11', email: 'new@kivo.test', channelId: 'new', nickname: 'New' };
const newMember = { ...member, isTermsAccepted: true } as const;
const report = { reportReasonIdx: 4, reportedCommentContent: '' };
const contentReport = { reportType: 14, reportReason: 'Spam' };
const commentReport = { commentIdx: comment, reportReason: 'reply report', contentIdx: post } as const;
const remarkReport = { reportReason: '', reportedCommentType: 2, contentIdx: 101 } as const;
const reported = { streamerChannelId: 'ann', reportedChannelId: 'rio', reportedCommentContent: '!' };
const announcement = { title: 'T', categoryIdx: 3, streamRegion: 'NA', languageCode: 'EN', adultContentFlag: false };
const words = { searchWord: 'an', limit: 7, page: 1 };
const ban = { streamerChannelId: 'ann', banChannelId: 'rio' };
const word = { streamerChannelId: 'ann', banWord: 'spam' };
const history = { startDate: '1999-04-11', endDate: '2099-04-11' };
const purchase = {
  payment: { transactionReceipt: 'receipt', transactionId: '1' },
  service: { chnnlNo: 'ann', rchnnlNo: 'bob' },
} as unknown as StorePurchase;
const benefitReport = {
  fromReportChannelNickName: 'ann',
  toReportChannelId: 'rio',
  toReportChannelNickName: 'Rio',
  content: '',
  reportReasonType: 1,
  reportType: 1,
};
const order = { gem: { itemNo: 11 }, itemType: 'gem' } as GemOrder;

const sent = jest.spyOn(globalThis, 'fetch');
const lastRequest = () => {
  const [address, { method, headers, body }] = sent.mock.lastCall as [string, RequestInit & { headers: string[][] }];
  const isSignedIn = headers.some(([name]) => name === 'Authorization');
  const line = `${isSignedIn ? '' : 'anonymous '}${method} ${address.slice(settings.API_BASE_URL.length)}`;
  return { line, body: body instanceof FormData ? [...body] : body };
};

beforeAll(() => signIn('ann'));

it.each<[string, () => Promise<unknown>]>([
  ['anonymous POST /member/auth/sign-in', () => Auth.SignInApi(credentials)],
  ['anonymous POST /member/auth/social/google', () => Auth.SocialSignInApi(provided)],
  ['anonymous POST /member/auth/sign-up', () => Auth.SignUpApi({ ...newMember, password: 'Typed&secret7' })],
  ['anonymous POST /member/auth/social/sign-up', () => Auth.SocialSignUpApi({ ...newMember, socialToken: 's' })],
  ['anonymous POST /channel/check-channelid', () => Auth.CheckChannelId({ channelId: 'new' })],
  ['anonymous POST /channel/check-nickname', () => Auth.CheckNickname({ nickname: 'New' })],
  ['anonymous POST /channel/check-channelid', () => Auth.CheckName({ channelId: 'new' })],
  ['anonymous POST /channel/check-nickname', () => Auth.CheckName({ nickname: 'New' })],
  [
    'anonymous POST /member/verification/send/sign-up',
    () => Auth.VerificationApi({ email: 'newer@kivo.test' }, 'sign-up'),
  ],
  [
    'anonymous POST /member/verification/check/sign-up',
    () => Auth.VerificationApi({ email: 'newer@kivo.test', code: '1' }, 'sign-up'),
  ],
  ['anonymous POST /member/reset-password', () => Auth.ResetPassword({ email: 'ann@kivo.test', resetPassword: 'x' })],
  ['GET /channel/block/info/zed', () => Auth.GetBlockInfo('zed')],
  ['POST /member/auth/check', () => Auth.postAuthCheck(credentials)],
  ['POST /member/auth/social/google/check', () => Auth.postSnsAuthCheck(provided)],
  ['DELETE /member/auth/user/test/7', () => Auth.unPenaltyWithdrawal(7)],
  ['GET /member/me', () => Member.GetMeInfo()],
  ['PATCH /member/me', () => Member.PatchMeInfo({ userLangCode: 'th-TH' })],
  ['PUT /member/password', () => Member.putPassword({ currentPassword: 'x', changePassword: 'y' })],
  ['GET /member/client', () => Member.getLoginHistory()],
  ['POST /member/verification/send/change', () => Verification.AuthSend({ email: 'new@kivo.test' }, 'change')],
  [
    'anonymous POST /member/verification/send/sign-up',
    () => Verification.UnAuthSend({ email: 'new@kivo.test' }, 'sign-up'),
  ],
  [
    'anonymous POST /member/verification/check/change',
    () => Verification.Check({ email: 'new@kivo.test', code: '1' }, 'change'),
  ],
  ['anonymous GET /common/geoip/info', () => Common.getGeoipInfo()],
  ['anonymous GET /common/character-language', () => Common.getUiLanguage()],
  ['anonymous GET /common/region', () => Common.getRegion()],
  ['anonymous GET /common/language', () => Common.getBroadcastLanguage()],
  ['anonymous POST /common/app/version-check', () => Common.postAppVersionCheck()],
  ['POST /common/app/fcm', () => Fcm.postFcmToken({ fcmToken: 'f', deviceId: 'd' })],
  ['POST /log/page/view', () => Log.postPageViewLog({ pageType: '/home' })],
  ['POST /log/serviceInfo', () => Log.postServiceInfoLog({})],
  ['POST /log/watchLive', () => Log.postWatchLiveLog({})],
  ['POST /log/searchKeyword', () => Log.postSearchKeywordLog({})],
  ['POST /log/vod/vin', () => Log.postVodVinLog({ vodNo: 101 })],
  ['POST /log/vod/vout', () => Log.postVodVoutLog({ vodNo: 101, totalPlayTime: 9 })],
  ['POST /log/cstatus', () => Log.postCstatusLog({ clientType: 'VOD', clientIdx: 101, logData: '{}' })],
  ['GET /member/channel', () => MemberChannel.getChannelList()],
  ['POST /member/channel/switch', () => MemberChannel.postSwitchChannel('ann')],
  ['GET /channel/info', () => MemberChannel.getChannelInfo()],
  ['PATCH /channel/info', () => MemberChannel.patchChannelInfo({ file: null })],
  [
    'PUT /channel/social-link',
    () => MemberChannel.putChannelSocialLink({ socialPlatform: 'X', socialLink: 'https://x.com/a' }),
  ],
  ['DELETE /channel/social-link/X', () => MemberChannel.deleteChannelSocialLink('X')],
  ['GET /channel/not-interested?page=1&limit=20', () => MemberChannel.getNotInterestedChannelList({})],
  ['GET /channel/block?page=3&limit=100', () => MemberChannel.getBlockChannelList({ page: 3, limit: 100 })],
  ['DELETE /channel/block', () => MemberChannel.deleteBlockChannelList('rio')],
  ['GET /channel/info/bob', () => Channel.getChannelInfo('bob')],
  ['POST /channel/follow', () => Channel.postChannelFollow('bob')],
  ['DELETE /channel/follow', () => Channel.deleteChannelFollow('bob')],
  ['POST /channel/not-interested', () => Channel.postNotInterestedChannel('bob')],
  ['DELETE /channel/not-interested', () => Channel.deleteNotInterestedChannel('bob')],
  ['POST /channel/notification', () => Channel.getChannelNotification({ channelId: 'bob', isNotifyBan: true })],
  ['GET /channel/stream/bob', () => Channel.getChannelStream('bob')],
  ['GET /channel/stream/enter/bob', () => Channel.getChannelStreamEnter('bob')],
  ['GET /channel/report-reason/2', () => Channel.getChannelReportReason(2)],
  ['POST /channel/bob/report', () => Channel.postChannelReport({ channelId: 'bob', ...report })],
  [
    'GET /channel/translation?translateText=salt%20%26%20egg%21&targetLanguageCode=th',
    () => Channel.getChannelTranslation({ translateText: 'salt & egg!', targetLanguageCode: 'th' }),
  ],
  ['GET /channel/block?limit=999&page=1', () => Channel.getChannelBlock({ page: 1, limit: 999 })],
  ['POST /channel/block', () => Channel.postChannelBlock({ channelId: 'rio' })],
  ['DELETE /channel/block', () => Channel.deleteChannelBlock({ channelId: 'rio' })],
  ['POST /channel/black', () => Channel.postChannelBlackList({ blackChannelId: 'rio' })],
  ['DELETE /channel/black', () => Channel.deleteChannelBlackList({ blackChannelId: 'rio' })],
  ['GET /channel/manager?limit=9999&page=1', () => Channel.getChannelManager({ page: 1, limit: 9999 })],
  ['POST /channel/manager', () => Channel.postChannelManager({ managerChannelId: 'rio' })],
  ['DELETE /channel/manager', () => Channel.deleteChannelManager({ managerChannelId: 'rio' })],
  ['GET /channel/newsfeed', () => Channel.getNewsfeed()],
  ['GET /channel/chat/rule', () => ChannelChat.getChannelChatRule()],
  ['PATCH /channel/chat/rule', () => ChannelChat.patchChannelChatRule({ isChatRule: true, chatRule: 'Be kind' })],
  ['POST /channel/chat/bob/rule', () => ChannelChat.postChatRule('bob')],
  [
    'POST /channel/chat/fix',
    () => ChannelChat.postChatFix({ pickChatLogIdentity: '7', pickChatMessage: 'Hi', isFixedChat: true }),
  ],
  ['POST /channel/chat/ice', () => ChannelChat.postChatIce({ streamerChannelId: 'ann', isChatIce: true })],
  ['POST /channel/chat/block', () => ChannelChat.postChatBlock({ channelId: 'rio', streamerChannelId: 'ann' })],
  [
    'POST /channel/chat/7/report',
    () => ChannelChat.postChatReport(7, { ...reported, reportedChatContent: '!', reportedChatType: 2 }),
  ],
  ['POST /channel/chat/report/7', () => ChannelChat.deleteChatReport(7)],
  ['GET /channel/chat/ban?page=2&channelId=ann', () => ChannelChat.getChatBan({ page: 2, channelId: 'ann' })],
  [
    'GET /channel/chat/ban/recent?limit=20&page=1&channelId=ann',
    () => ChannelChat.getChatBanRecent({ limit: 20, page: 1, channelId: 'ann' }),
  ],
  [
    'GET /channel/chat/ban/search?channelId=ann&search=ri',
    () => ChannelChat.getChatBanSearch({ channelId: 'ann', search: 'ri' }),
  ],
  ['POST /channel/chat/ban', () => ChannelChat.postChatBan(ban)],
  ['DELETE /channel/chat/ban', () => ChannelChat.deleteChatBan(ban)],
  [
    'GET /channel/chat/ban-word?limit=9999&page=1&channelId=ann&searchWord=',
    () => ChannelChat.getChatBanWord({ limit: 9999, page: 1, channelId: 'ann', searchWord: '' }),
  ],
  ['POST /channel/chat/ban-word', () => ChannelChat.postChatBanWord(word)],
  ['DELETE /channel/chat/ban-word', () => ChannelChat.deleteChatBanWord(word)],
  ['GET /channel/post?channelId=ann&page=1&limit=10&sort=recently', () => Post.getChannelPost({ channelId: 'ann' })],
  ['POST /channel/post', () => Post.createPost({ isFixed: false, content: 'Hello' })],
  [`PUT /channel/post/${post}`, () => Post.putPost({ postIdx: post, isFixed: true })],
  [`POST /channel/post/${post}/like`, () => Post.likePostById(post)],
  [`DELETE /channel/post/${post}/like`, () => Post.unLikePostById(post)],
  [`POST /channel/post/${post}/report`, () => Post.postChannelPostReport({ postIdx: post, params: report })],
  [
    `POST /channel/post/comment/${comment}/report`,
    () => Post.postChannelPostCommentReport({ ...reported, ...commentReport }),
  ],
  [
    `GET /channel/post/${post}/comment?limit=10&page=1&sort=like`,
    () => ChannelComment.getComment({ postIdx: post, limit: 10, page: 1, sort: 'like' }),
  ],
  [`POST /channel/post/${post}/comment`, () => ChannelComment.postComment(post, { content: 'Yum' })],
  [`POST /channel/post/comment/${comment}/like`, () => ChannelComment.postCommentLike(comment)],
  [`DELETE /channel/post/comment/${comment}/like`, () => ChannelComment.deleteCommentLike(comment)],
  [`POST /channel/post/comment/${comment}/fix`, () => ChannelComment.postCommentPin(comment)],
  [`DELETE /channel/post/comment/${comment}/fix`, () => ChannelComment.deleteCommentPin(comment)],
  [
    `GET /channel/post/comment/${comment}/reply?limit=6&page=1`,
    () => ChannelCommentReply.getReply({ commentIdx: comment, limit: 6, page: 1 }),
  ],
  [`POST /channel/post/comment/${comment}/reply`, () => ChannelCommentReply.postReply(comment, { content: 'Yes' })],
  [`DELETE /channel/post/comment/${comment}`, () => ChannelComment.deleteComment(comment)],
  [`DELETE /channel/post/${post}`, () => Post.deletePostById(post)],
  [
    'GET /stream?limit=10&page=1&sort=viewer&languageCodeList=EN%2CTH',
    () => StreamApi.getStreamList({ sort: 'viewer', languageCodeList: 'EN,TH' }),
  ],
  ['GET /stream/info/bob', () => StreamApi.getDetailStream('bob')],
  ['GET /stream/info/bob/live', () => StreamApi.getStreamInfoLive('bob')],
  ['PATCH /stream/info', () => StreamApi.fetchStreamInfo(announcement)],
  ['POST /stream/like', () => StreamApi.postStreamLike(stream)],
  ['DELETE /stream/like', () => StreamApi.deleteStreamLike(stream)],
  [`POST /stream/report/${stream}`, () => StreamApi.postStreamReport(stream, { streamIdx: stream, ...contentReport })],
  ['GET /stream/stream-service-terms', () => StreamApi.getStreamServiceTerms()],
  ['POST /stream/stream-service-terms', () => StreamApi.postStreamServiceTerms()],
  ['GET /stream/stream-key', () => StreamApi.getStreamKey()],
  ['GET /common/language', () => StreamApi.getStreamLanguage()],
  ['GET /common/region', () => StreamApi.getStreamRegion()],
  ['GET /channel/dashboard/stream-service-terms', () => dashboard.GetStreamServiceTermsApi()],
  ['POST /channel/dashboard/stream-service-terms', () => dashboard.PostStreamServiceTermsAcceptApi()],
  ['GET /category/info?idx=12', () => Category.getCategoryDetail(12)],
  ['GET /category?limit=10&page=1', () => Category.getAllCategory({})],
  ['GET /category/follow?limit=10&page=1', () => Category.getFollowCategory({})],
  ['GET /category/top-recommend/3', () => Category.getCategoryTopRecommend(3)],
  ['POST /category/follow/3', () => Category.postCategoryFollow(3)],
  ['DELETE /category/follow/3', () => Category.deleteCategoryFollow(3)],
  ['GET /main/curation?limit=10&page=1', () => MainApi.getCuration({ limit: 10, page: 1 })],
  ['GET /stream?limit=10&page=2', () => MainApi.getStreamList({ page: 2 })],
  ['GET /main/top-thumbnail', () => MainApi.getTopThumbnail()],
  ['GET /main/follow?page=1', () => MainApi.getFollowChannelList({ page: 1 })],
  [
    'GET /category?limit=15&page=1&sort=stream-desc&keyword=a',
    () => MainApi.getCategory({ limit: 15, sort: 'stream-desc', keyword: 'a' }),
  ],
  [
    'GET /search/channel?searchWord=an&limit=5&page=1',
    () => SearchApi.searchChannel({ searchWord: 'an', limit: 5, page: 1 }),
  ],
  ['GET /search/category?searchWord=an&limit=7&page=1', () => SearchApi.searchCategory(words)],
  [
    'GET /search/stream?searchWord=an&limit=7&page=1&sort=viewer&languageCodeList=&tagType=none',
    () => SearchApi.searchStream({ ...words, sort: 'viewer', languageCodeList: '', tagType: 'none' }),
  ],
  [
    'GET /search/video?searchWord=an&limit=7&page=1&sort=latest&languageCodeList=EN&tagType=normal',
    () => SearchApi.searchVideo({ ...words, sort: 'latest', languageCodeList: 'EN', tagType: 'normal' }),
  ],
  [
    'GET /vod?limit=10&page=1&sort=viewer&languageCodeList=&type=clip&dateRange=',
    () => VodApi.getVod({ limit: 10, page: 1, sort: 'viewer', languageCodeList: '', type: 'clip', dateRange: '' }),
  ],
  ['GET /vod/info/101', () => VodApi.getDetailVod(101)],
  ['POST /vod/like/add/101', () => VodApi.postVodLike(101)],
  ['DELETE /vod/like/delete/101', () => VodApi.deleteVodLike(101)],
  ['POST /vod/report/101', () => VodApi.postVodReport(101, { vodNo: 101, ...contentReport })],
  ['GET /vod/list/ann?page=1&limit=10&sort=vodNo-desc', () => VodApi.getChannelVod({ channelId: 'ann' })],
  [
    'GET /vod/chat/101?vodNo=101&channelId=ann&chatOffsetTime=0',
    () => VodApi.getVideoChat({ vodNo: 101, channelId: 'ann', chatOffsetTime: 0 }),
  ],
  [
    'GET /vod/collect/chat?limit=20&page=1&channelId=rio&broadStartDate=2024-03-23',
    () => VodApi.getCollectChat({ limit: 20, page: 1, channelId: 'rio', broadStartDate: '2024-03-23' }),
  ],
  ['POST /vod/read/101', () => VodApi.postVodRead(101)],
  [
    'GET /vodComment/list/101?vodNo=101&limit=10&firstPageLimit=10&page=1&sort=likeCnt-desc',
    () => VodCommentApi.getVodComment({ vodNo: 101, limit: 10, firstPageLimit: 10, page: 1, sort: 'likeCnt-desc' }),
  ],
  ['POST /vodComment/comment/101', () => VodCommentApi.postVodComment(101, { comment: 'Yum', nickName: 'Ann' })],
  ['GET /vodComment/fix/101', () => VodCommentApi.getVodCommentPin(101, {})],
  [`POST /vodComment/fix/${remark}`, () => VodCommentApi.postVodCommentPin(remark, { commentIdx: remark })],
  [`DELETE /vodComment/fix/${remark}`, () => VodCommentApi.deleteVodCommentPin(remark)],
  [
    `POST /vodComment/report/${remark}`,
    () => VodCommentApi.postVodCommentReport(remark, { ...reported, ...remarkReport }),
  ],
  ['POST /channel/chat/block', () => VodCommentApi.postVodCommentBlock({ channelId: 'rio' })],
  [`POST /vodComment/like/${remark}`, () => VodCommentApi.postVodCommentLike(remark, { vodNo: 101, nickName: 'Rio' })],
  [`DELETE /vodComment/like/${remark}`, () => VodCommentApi.deleteVodCommentLike(remark)],
  [`DELETE /vodComment/comment/${otherRemark}`, () => VodCommentApi.deleteVodComment(otherRemark)],
  [
    `GET /vodComment/reply/list/${remark}?commentIdx=${remark}&limit=6&firstPageLimit=6&page=1`,
    () => VodReplyApi.getVodCommentReply({ commentIdx: remark, limit: 6, firstPageLimit: 6, page: 1 }),
  ],
  [
    `POST /vodComment/reply/${remark}`,
    () => VodReplyApi.postVodCommentReply(remark, { vodNo: 101, reply: 'Yes', nickName: 'Ann' }),
  ],
  [
    `POST /vodComment/reply/like/${remark}`,
    () => VodReplyApi.postVodCommentReplyLike(remark, { vodNo: 101, nickName: 'Rio' }),
  ],
  [
    `POST /vodComment/report/reply/${remark}`,
    () => VodReplyApi.postVodCommentReplyReport(remark, { ...reported, ...remarkReport }),
  ],
  [`DELETE /vodComment/reply/like/${remark}`, () => VodReplyApi.deleteVodCommentReplyLike(remark)],
  [`DELETE /vodComment/reply/${remark}`, () => VodReplyApi.deleteVodCommentRely(remark)],
  ['POST /billing/payment/inApp/apple', () => Payment.postAppleInAppPayment(purchase)],
  ['POST /billing/payment/inApp/google', () => Payment.postGoogleInAppPayment(purchase)],
  ['POST /billing/payment/gem/token', () => Payment.PostPaymentGemToken(order)],
  ['POST /billing/payment/gem/check', () => Payment.PostPaymentGemCheck({ orderNo: 'G1' })],
  ['GET /billing/product/subscription', () => Product.getBillingProductSubscription()],
  ['GET /billing/product/gem', () => Product.getBillingProductGem()],
  [
    'GET /billing/list/gem-charging?limit=10&page=1&startDate=1999-04-11&endDate=2099-04-11',
    () => List.getGemChargingList(history),
  ],
  [
    'GET /billing/list/gem-gift?limit=10&page=1&startDate=1999-04-11&endDate=2099-04-11',
    () => List.getGemGiftList(history),
  ],
  ['GET /item/subscribe/check-subscribe-status/rio', () => Item.getItemCheckSubscribeStatus('rio')],
  ['GET /item/firstPolicy/subscribe/rio', () => Item.getSubscriptionFirstPolicy('rio')],
  ['GET /item/payPolicy/subscribe/rio', () => Item.getCheckSubscribePayPolicy('rio')],
  ['GET /item/firstPolicy/gem/rio', () => Item.getGemFirstPolicy('rio')],
  ['GET /item/payPolicy/gem/rio', () => Item.getCheckGemPayPolicy('rio')],
  ['POST /item/subscribe/report', () => Item.postItemSubscribeReport(benefitReport)],
  [
    'GET /item/subscribe/subscribe-history?limit=10&page=1&startDate=1999-04-11&endDate=2099-04-11',
    () => Item.getItemSubscribeHistory({ limit: 10, page: 1, ...history }),
  ],
  ['POST /item/gem/gift-gem', () => Item.postGiftGem({ toChannelId: 'rio', gemCount: 1, message: '' })],
  ['POST /member/channel', () => MemberChannel.postChannel({ nickname: 'Ann 3', channelId: 'ann3' })],
  ['DELETE /member/channel', () => MemberChannel.deleteChannel()],
  [`POST /member/client/logout?clientIdx=${login}`, () => Member.postLogoutDevice(login)],
  ['POST /member/auth/sign-out', () => Auth.signOut()],
  [
    'DELETE /member/me',
    () => Member.deleteMe({ isTermsTerminationAccepted: true, unRegisterReason: { code: 1 } }),
  ],
])('%s', async (line, ask) => {
  const code = await ask().then(
    () => 'none',
    (failure: ApiFailure) => failure.code,
  );
  expect(lastRequest().line).toBe(line);
  /** The service knows the path and misses no field; what else it objects to is its own affair. */
  expect(['API1000', 'API1002', undefined]).not.toContain(code);
});

const picture = { uri: 'data:image/gif;base64,R0lGODlh', type: 'image/gif', name: '1700000000000.jpg' };

it.each<[string, () => Promise<unknown>, unknown]>([
  ['an empty record where a POST has nothing to say', () => VodApi.postVodRead(101), '{}'],
  ['what a DELETE removes', () => Channel.deleteChannelFollow('bob'), '{"channelId":"bob"}'],
  ['nothing where the path says what to remove', () => Category.deleteCategoryFollow(3), undefined],
  ['no field that is not set', () => Auth.SocialSignInApi(provided), '{"accessToken":"token"}'],
  ['null as a word in a form', () => MemberChannel.patchChannelInfo({ file: null }), [['file', 'null']]],
  [
    'a picture as a file with its name',
    () => MemberChannel.patchChannelInfo({ channelMessage: undefined, file: picture }),
    [['file', expect.objectContaining({ name: picture.name, type: picture.type })]],
  ],
])('sends %s', async (_, ask, body) => {
  await ask().catch(() => undefined);
  expect(lastRequest().body).toEqual(body);
});
