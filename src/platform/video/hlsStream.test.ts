import type { ErrorData, Loader, LoaderContext } from 'hls.js';
import Hls from 'hls.js';
import { openStream } from './hlsStream';

const master = `#EXTM3U
#EXT-X-MEDIA:TYPE=AUDIO,GROUP-ID="sound",NAME="sound",DEFAULT=YES,URI="sound.m3u8"
#EXT-X-STREAM-INF:BANDWIDTH=1000000,AUDIO="sound"
picture.m3u8`;

/** The first segment in the playlists of picture and sound, which tell no dates. */
let first = 0;

const getPlaylist = () => `#EXTM3U
#EXT-X-TARGETDURATION:2
#EXT-X-MEDIA-SEQUENCE:${first}
${Array.from({ length: 6 }, (_, index) => `#EXTINF:2,\n${first + index}.m4s`).join('\n')}`;

class LocalLoader extends Hls.DefaultConfig.loader {
  override load(...[context, , { onSuccess }]: Parameters<Loader<LoaderContext>['load']>) {
    const data = context.url.endsWith('master.m3u8') ? master : getPlaylist();
    // A loader that was stopped has no more statistics, and doesn't answer.
    setTimeout(() => this.stats && onSuccess({ url: context.url, data }, this.stats, context, null));
  }
}

/** Opens the stream in a video element that shows nothing yet. */
function open() {
  const video = document.createElement('video');
  const listener = { onLevelChange: jest.fn(), onError: jest.fn() };
  return { video, ...openStream(video, { uri: 'https://video.test/master.m3u8' }, {}, listener) };
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(Hls, 'isSupported').mockReturnValue(true);
  Hls.DefaultConfig.loader = LocalLoader;
});

afterEach(() => jest.useRealTimers());

it('keeps sound of its own beside the picture while no segment comes, and after an outage', () => {
  const { hls, close } = open();
  const starts = [100, 101, 102, 120, 121].map((next) => {
    first = next;
    jest.advanceTimersByTime(2000);
    return [hls?.latestLevelDetails?.fragmentStart, hls?.audioTracks[0]?.details?.fragmentStart];
  });
  expect(starts).toEqual([0, 2, 4, 40, 42].map((start) => [start, start]));
  close();
});

it('opens a stream anew whose encoder was started again, also when a segment was lost just before', () => {
  const { hls, video, close } = open();
  first = 100;
  jest.advanceTimersByTime(2000);
  hls!.trigger(Hls.Events.ERROR, { frag: {}, fatal: false } as ErrorData);
  first = 101;
  jest.advanceTimersByTime(2000);
  first = 0;
  video.currentTime = 1000;
  jest.advanceTimersByTime(2000);
  video.currentTime = 0;
  jest.advanceTimersByTime(2000);
  expect(hls?.latestLevelDetails?.startSN).toBe(0);
  close();
});

it.each([
  ['paused, also when it was about to try again', 'pause'],
  ['paused since it was opened', 'loadeddata'],
])('loads nothing of a live stream that is %s', (_case, event) => {
  const { hls, video, close } = open();
  jest.advanceTimersByTime(2000);
  Object.defineProperty(video, 'duration', { value: Infinity });
  hls!.trigger(Hls.Events.ERROR, { fatal: true, error: new Error('lost') } as ErrorData);
  video.dispatchEvent(new Event(event));
  jest.advanceTimersByTime(10_000);
  expect(hls?.loadingEnabled).toBe(false);
  video.dispatchEvent(new Event('play'));
  expect(hls?.loadingEnabled).toBe(true);
  close();
});
