import { lazyView } from '@/components/boundary/lazyView';
import { liveView } from '@/features/player/floatingViews';
import { PlayerPortal } from '@/features/player/PlayerPortal';
import { IsAndroid } from '@/platform/system';
import { LiveRecord } from './components/LiveRecord';
import { PlayerPreload } from './engines/PlayerPreload';

const LiveScreen = lazyView(() => import('./screens/LiveScreen').then((module) => module.LiveScreen));

/**
 * Where the live view shows, with the page that plays on Android loaded beforehand. The server is asked at once, even
 * while the screen's code is on its way.
 */
export const LivePortal = () => (
  <>
    <LiveRecord />
    {IsAndroid && <PlayerPreload />}
    <PlayerPortal view={liveView} Screen={LiveScreen} />
  </>
);
