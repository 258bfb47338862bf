import { Card } from './Card';
import { dismiss, open, press } from './system';
import type { FrameState } from './state';
import { frame } from './state';
import { useTime } from './useTime';

const date = () => new Date().toLocaleDateString('en-US', { weekday: 'long', month: 'long', day: 'numeric' });

/** What the phone shows when no application fills its screen: locked or not. */
export const Home = ({ state: { isLocked, notifications } }: { state: FrameState }) => (
  <div className="home">
    <time>
      {useTime()}
      <small>{date()}</small>
    </time>
    <div className="notifications">
      {notifications.map((notification) => (
        <Card key={notification.id} {...notification} onPress={() => press(notification)} onClose={() => dismiss(notification)} />
      ))}
    </div>
    {isLocked ? (
      <button className="unlock" onClick={() => frame.setState({ isLocked: false })}>
        Unlock
      </button>
    ) : (
      <button className="launcher" onClick={open}>
        <i className="logo" />
        KIVO
      </button>
    )}
  </div>
);
