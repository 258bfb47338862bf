import { lazyView } from '@/components/boundary/lazyView';
import { liveView } from '@/features/player/floatingViews';
import { PlayerPortal } from '@/features/player/PlayerPortal';
import { IsAndroid } from '@/platform/system';
import { LiveRecord } from './components/LiveRecord';
import { PlayerPreload } from './engines/PlayerPreload';

const LiveScreen = lazyView(() => import('./screens/LiveScreen').then((module) => module.LiveScreen));

/**
 * Draws the live view while a stream is open. `LiveRecord` asks the server before the screen's code has loaded, and the
 * web page that plays streams on Android is loaded soon after the application's start.
 */
export const LivePortal = () => (
  <>
    <LiveRecord />
    {IsAndroid && <PlayerPreload />}
    <PlayerPortal view={liveView} Screen={LiveScreen} />
  </>
);
