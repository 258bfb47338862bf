import { Sign, TimeSign } from './Sign';
import type { FrameState } from './state';
import { useTime } from './useTime';

export const StatusBar = ({ state }: { state: FrameState }) => (
  <div className="status-bar">
    <TimeSign time={useTime()} />
    <div>
      {state.call === 'talking' && <Sign name="call" />}
      <Sign name={state.network} />
      <Sign name="battery" />
    </div>
  </div>
);
