import { lazyView } from '@/components/boundary/lazyView';
import { vodView } from '@/features/player/floatingViews';
import { PlayerPortal } from '@/features/player/PlayerPortal';
import { VodRecord } from './components/VodRecord';

const VodScreen = lazyView(() => import('./screens/VodScreen').then((module) => module.VodScreen));

/** Where the video view shows. The server is asked at once, even while the screen's code is on its way. */
export function VodPortal() {
  const opening = vodView.useOpening();
  return (
    <>
      {opening !== undefined && <VodRecord key={opening} />}
      <PlayerPortal view={vodView} Screen={VodScreen} />
    </>
  );
}
