import type { LiveStatus } from '@/features/chat/liveStatus';
import type { StudioNoticeType } from '../state/createBroadcastSlice';
import {
  BROAD_STOP_TYPE_CLICK_END_BROADCAST,
  BROAD_STOP_TYPE_DEVICE_LOCKED,
  BROAD_STOP_TYPE_ERROR_NETWORK_DISCONNECTED,
  BROAD_STOP_TYPE_REQUEST_BLACKLIST,
  BROAD_STOP_TYPE_REQUEST_FORCED_LOGOUT,
  BROAD_STOP_TYPE_REQUEST_SUSPEND_VIEWER,
  BROAD_STOP_TYPE_STREAMING_IS_ENDED,
  BROAD_STOP_TYPE_STREAMING_IS_FORCE_ENDED,
} from '../state/studioConstants';

/** What may happen while the studio is open: all that the chat tells of a stream or a member, and these. */
export type StudioEvent =
  | LiveStatus
  /** The phone shows something else. In an iPhone's "inactive" state it still shows the studio. */
  | 'BACKGROUND'
  | 'CALL'
  /** A sheet, a layer, a notice or another screen opens over the studio. */
  | 'COVERED'
  | 'LOCKED'
  /** Somebody has closed the small window. Nothing would show any more that the camera goes on. */
  | 'WINDOW_CLOSED'
  | 'OFFLINE'
  | 'CAMERA_FAILED'
  /** The native studio can't send, or no longer. */
  | 'SENDING_FAILED';

export interface StudioFacts {
  event: StudioEvent;
  isLive: boolean;
  /** The chat is that of the member's own channel, and not still that of a stream that was watched before. */
  isOwnChat: boolean;
  /** A notice waits to be read. Nothing can be started meanwhile. */
  isNoticeUnread: boolean;
  /** A notice has told the member of the sign-out. It is the last notice, and the session may end while it shows. */
  isSignedOut: boolean;
}

export interface StudioVerdict {
  /** The stream ends, and this tells the native studio why. */
  stopType?: number;
  notice?: StudioNoticeType;
}

type Verdicts = Partial<Record<StudioEvent, StudioVerdict>>;

const always: Verdicts = {
  VIEWER_SUSPENDED: { stopType: BROAD_STOP_TYPE_REQUEST_SUSPEND_VIEWER, notice: 'OFF_FORCE' },
  FORCED_LOGOUT: { stopType: BROAD_STOP_TYPE_REQUEST_FORCED_LOGOUT, notice: 'SIGNED_OUT' },
  CAMERA_FAILED: { notice: 'BROADCST_PROBLEM' },
};

const beforeAir: Verdicts = {
  BACKGROUND: {},
  CALL: {},
  COVERED: {},
  LOCKED: {},
  OFFLINE: { notice: 'NETWORK_PROBLEM' },
};

const onAir: Verdicts = {
  LOCKED: { stopType: BROAD_STOP_TYPE_DEVICE_LOCKED },
  WINDOW_CLOSED: { stopType: BROAD_STOP_TYPE_CLICK_END_BROADCAST, notice: 'OFF' },
  OFFLINE: { stopType: BROAD_STOP_TYPE_ERROR_NETWORK_DISCONNECTED, notice: 'NETWORK_PROBLEM' },
  SENDING_FAILED: { stopType: BROAD_STOP_TYPE_STREAMING_IS_ENDED, notice: 'BROADCST_PROBLEM' },
};

/** What the chat tells of its own channel. It counts only in the chat of the member's channel. */
const toldOfStream: Verdicts = {
  BLACK: { stopType: BROAD_STOP_TYPE_REQUEST_BLACKLIST, notice: 'OFF_FORCE' },
  OFF_FORCE: { stopType: BROAD_STOP_TYPE_STREAMING_IS_FORCE_ENDED, notice: 'OFF_FORCE' },
  OFF: { stopType: BROAD_STOP_TYPE_STREAMING_IS_ENDED, notice: 'OFF' },
};

/**
 * Decides what an event means for the stream, or for its start, which begins with the press on "Go live". Any verdict,
 * also an empty one, ends a start. Without a verdict all goes on.
 */
export function getStudioVerdict({
  event,
  isLive,
  isOwnChat,
  isNoticeUnread,
  isSignedOut,
}: StudioFacts): StudioVerdict | undefined {
  if (isSignedOut) return undefined;
  if (!isLive) return always[event] ?? (isNoticeUnread ? undefined : beforeAir[event]);
  return always[event] ?? onAir[event] ?? (isOwnChat ? toldOfStream[event] : undefined);
}
