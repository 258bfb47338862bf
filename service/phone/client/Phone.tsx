import { useRef } from 'react';
import { useStore } from 'zustand';
import { Application } from './Application';
import { ButtonBar } from './ButtonBar';
import { Home } from './Home';
import { Messages } from './Messages';
import { frame, hasButtonBar, toScreen, toUprightScreen } from './state';
import { StatusBar } from './StatusBar';
import { useFittingScale } from './useFittingScale';

/** Turns the picture back by as much as the phone is turned, so that it stands upright. */
const pictureAngles = { PORTRAIT: 0, 'LANDSCAPE-LEFT': 90, 'LANDSCAPE-RIGHT': -90 };

export function Phone() {
  const state = useStore(frame);
  const stage = useRef<HTMLElement>(null);
  const body = toUprightScreen(state);
  const scale = useFittingScale(stage, body, state.turns % 2 !== 0);
  const isHome = state.isLocked || state.place !== 'front';
  const areBarsShown = isHome || !state.window.areBarsHidden;
  const isIosSideways = state.device === 'ios' && state.window.orientation !== 'PORTRAIT';

  return (
    <main ref={stage}>
      <div
        className="phone"
        data-device={state.device}
        style={{ ...body, scale: String(scale), rotate: `${state.turns * 90}deg` }}
      >
        <div className="screen" style={{ ...toScreen(state), rotate: `${pictureAngles[state.window.orientation]}deg` }}>
          <div className="picture">
            {isHome && <Home state={state} />}
            <Application state={state} />
          </div>
          {areBarsShown && !isIosSideways && <StatusBar state={state} />}
          {areBarsShown && (hasButtonBar(state) ? <ButtonBar state={state} /> : <i className="gesture-bar" />)}
          <Messages state={state} />
        </div>
      </div>
    </main>
  );
}
