import { Icon } from './Icon';
import type { FrameState } from './state';
import { useTime } from './useTime';

export const StatusBar = ({ state }: { state: FrameState }) => (
  <div className="status-bar">
    <span>{useTime()}</span>
    <span>
      {state.call === 'talking' && <Icon name="call" />}
      <Icon name={state.network} />
      <i className="battery" />
    </span>
  </div>
);
