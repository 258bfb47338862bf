import type { Loader, LoaderContext } from 'hls.js';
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
    setTimeout(() => onSuccess({ url: context.url, data }, this.stats, context, null));
  }
}

it('keeps sound of its own beside the picture while no segment comes, and after an outage', () => {
  jest.useFakeTimers();
  jest.spyOn(Hls, 'isSupported').mockReturnValue(true);
  Hls.DefaultConfig.loader = LocalLoader;
  const listener = { onLevelChange: jest.fn(), onError: jest.fn() };
  const { hls, close } = openStream(document.createElement('video'), { uri: 'https://video.test/master.m3u8' }, {}, listener);

  const starts = [100, 101, 102, 120, 121].map((next) => {
    first = next;
    jest.advanceTimersByTime(2000);
    return [hls?.latestLevelDetails?.fragmentStart, hls?.audioTracks[0]?.details?.fragmentStart];
  });
  expect(starts).toEqual([0, 2, 4, 40, 42].map((start) => [start, start]));

  close();
  jest.useRealTimers();
});
