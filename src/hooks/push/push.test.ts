import { Fcm } from '@/api/endpoints/Fcm';
import { broadcastLanguageList, regionList, uiLanguageList } from '@/i18n/localeLists';
import { useLocaleStore } from '@/i18n/useLocaleStore';
import { VideoViewEventEmitter } from '@/navigation/VideoViewEventEmitter';
import { navigationRef } from '@/navigation/container';
import { messaging } from '@/platform/messaging';
import { notifications } from '@/platform/notifications';
import { storage } from '@/platform/storage';
import { getFcmToken, replaceFcmToken } from './getFcmToken';
import { handleRemoteNotificationMessage } from './handleRemoteNotificationMessage';
import { keptPushes } from './keptPushes';
import { notificationPressAction } from './notificationPressAction';

const params = JSON.stringify({ channelName: 'Ann', broadTitle: 'Hello' });
const started = { code: '1', params, sender: 'ann', receiver: 'bob' };

const display = jest.spyOn(notifications, 'display').mockResolvedValue();
const open = jest.spyOn(VideoViewEventEmitter, 'liveNavigate');
const keptKeys = async () => (await storage.getAllKeys()).filter((key) => key.startsWith('pushActionId-'));

beforeEach(() => jest.clearAllMocks());

it.each([
  ['en-US', 'Start Live Stream', "Ann's Hello"],
  ['th-TH', 'เริ่มสตรีม', 'Ann ของ Hello'],
  ['zh-CN', '开始直播', 'Ann的Hello'],
  ['zh-TW', '開始直播', 'Ann的Hello'],
])('tells a member who reads %s of a started stream', async (language, title, body) => {
  useLocaleStore.getState().onLocaleInit({
    initBroadcastLangState: broadcastLanguageList,
    initUiLangState: uiLanguageList,
    initialRegionState: regionList,
    userUiLanguage: 'en-US',
    userRegion: 'NA',
  });
  useLocaleStore.getState().onUiLangSelect(language);
  await handleRemoteNotificationMessage({ data: started });
  expect(display).toHaveBeenCalledWith(expect.objectContaining({ title, body, data: started }));
  expect(await keptKeys()).toEqual([]);
});

it.each([
  ['of another kind', { ...started, code: '2' }],
  ['with unreadable details', { ...started, params: 'Ann' }],
  ['without any data', undefined],
])('neither shows nor keeps a message %s', async (_, data) => {
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  await handleRemoteNotificationMessage({ data }, true);
  expect(display).not.toHaveBeenCalled();
  expect(await keptKeys()).toEqual([]);
});

it('keeps what came in the background for the press that starts the application, for a week', async () => {
  const now = Date.now();
  const clock = jest.spyOn(Date, 'now').mockReturnValue(now);
  const arrive = (sender: string) => handleRemoteNotificationMessage({ data: { ...started, sender } }, true);
  await Promise.all(['ann', 'bob'].map(arrive));
  const [ann = '', bob] = display.mock.calls.map(([{ pressActionId }]) => pressActionId);
  expect((await keptKeys()).sort()).toEqual([ann, bob]);

  await notificationPressAction({ pressActionId: ann, data: {} });
  expect(open).not.toHaveBeenCalled();
  let report: () => void = () => undefined;
  const addListener = (_: string, listener: () => void) => (report = listener);
  navigationRef.current = { addListener, removeListener: jest.fn() } as unknown as typeof navigationRef.current;
  report();
  expect(open.mock.calls).toEqual([[{ channelId: 'ann' }]]);
  expect(await keptKeys()).toEqual([bob]);

  clock.mockReturnValue(now + 8 * 24 * 60 * 60 * 1000);
  await keptPushes.removeOld();
  expect(await keptKeys()).toEqual([]);
  clock.mockRestore();
});

it('tells the server at each start where push messages reach the phone, and whenever that changes', async () => {
  const post = jest.spyOn(Fcm, 'postFcmToken').mockResolvedValue({});
  jest.spyOn(messaging, 'getToken').mockResolvedValue('first');
  await getFcmToken();
  await replaceFcmToken('second');
  await getFcmToken();
  expect(post.mock.calls.map(([{ fcmToken }]) => fcmToken)).toEqual(['first', 'second', 'second']);
});
