import { buttonSides } from '@/platform/insets/toInsets';
import { Sign } from './Sign';
import { goBack, hasScreen, leave } from './system';
import type { FrameState } from './state';

/** An Android's three buttons. A press on them leaves the focus in the application's text field. */
export const ButtonBar = ({ state }: { state: FrameState }) => (
  <div
    className="button-bar"
    data-side={buttonSides[state.window.orientation]}
    onMouseDown={(event) => event.preventDefault()}
  >
    <button onClick={goBack} title="Go back">
      <Sign name="triangle" />
    </button>
    <button onClick={() => hasScreen(state) && leave()} title="Go home">
      <Sign name="circle" />
    </button>
    <Sign name="square" />
  </div>
);
