import { lazyView } from '@/components/boundary/lazyView';
import { liveView } from '@/features/player/floatingViews';
import { PlayerPortal } from '@/features/player/PlayerPortal';
import { IsAndroid } from '@/platform/system';
import { PlayerPreload } from './engines/PlayerPreload';

const LiveScreen = lazyView(() => import('./screens/LiveScreen').then((module) => module.LiveScreen));

/** Where the live view shows, with the page that plays on Android loaded beforehand. */
export const LivePortal = () => (
  <>
    {IsAndroid && <PlayerPreload />}
    <PlayerPortal view={liveView} Screen={LiveScreen} />
  </>
);
