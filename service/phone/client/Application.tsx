import { useDeferredValue } from 'react';
import { Icon } from './Icon';
import { Keyboard } from './Keyboard';
import { connect, open, tell } from './system';
import type { FrameState } from './state';
import { frame, upright } from './state';

/** The application's address, with this page's parameters, except for those that concern the phone frame alone. */
function address(device: FrameState['device']): string {
  const query = new URLSearchParams(window.location.search);
  for (const name of ['device', 'width', 'height', 'bar']) query.delete(name);
  query.set('os', device === 'ios' ? 'ios' : 'android');
  // Only a tablet is wider than high, and takes no locks from this version on.
  if (upright.width > upright.height && !query.has('api')) query.set('api', '36');
  return `/?${query}${window.location.hash}`;
}

const abilities = 'autoplay; camera; microphone; fullscreen; picture-in-picture; clipboard-read; clipboard-write';

export function Application({ state }: { state: FrameState }) {
  const { device, place, run, isLocked, window, keyboardHeight } = state;
  // As on Android, the application hears that it is put away before its window gets small.
  const shownPlace = useDeferredValue(place);
  if (place === 'closed') return null;
  const isKeyboardUp = place === 'front' && !isLocked && window.isKeyboardVisible && keyboardHeight > 0;

  return (
    <>
      <div className="application" data-place={isLocked ? 'behind' : place === 'floating' ? shownPlace : place}>
        <iframe key={run} ref={connect} src={address(device)} title="KIVO" allow={abilities} />
        {place === 'floating' && (
          <div className="floating-controls">
            <button onClick={open} title="Back to full size">
              <Icon name="expand" />
            </button>
            <button onClick={() => tell({ type: 'playPressed' })} title={window.isPlaying ? 'Pause' : 'Play'}>
              <Icon name={window.isPlaying ? 'pause' : 'play'} />
            </button>
            <button onClick={() => frame.setState({ place: 'behind' })} title="Close the small window">
              <Icon name="close" />
            </button>
          </div>
        )}
      </div>
      {isKeyboardUp && <Keyboard height={keyboardHeight} />}
    </>
  );
}
