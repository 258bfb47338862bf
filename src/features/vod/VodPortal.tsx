import { lazyView } from '@/components/boundary/lazyView';
import { vodView } from '@/features/player/floatingViews';
import { PlayerPortal } from '@/features/player/PlayerPortal';
import { VodRecord } from './components/VodRecord';

const VodScreen = lazyView(() => import('./screens/VodScreen').then((module) => module.VodScreen));

/** Draws the video view while a video is open. `VodRecord` asks the server before the screen's code has loaded. */
export function VodPortal() {
  const opening = vodView.useOpening();
  return (
    <>
      {opening !== undefined && <VodRecord key={opening} />}
      <PlayerPortal view={vodView} Screen={VodScreen} />
    </>
  );
}
