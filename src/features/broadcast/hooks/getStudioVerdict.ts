import type { LiveStatus } from '@/features/chat/liveStatus';
import type { StudioNoticeType } from '../state/createBroadcastSlice';
import {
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
  | 'OFFLINE'
  | 'CAMERA_FAILED'
  /** The native studio can't send, or no longer. */
  | 'SENDING_FAILED';

export interface StudioFacts {
  event: StudioEvent;
  isLive: boolean;
  /** The chat speaks of the own channel. It may still be that of a stream that was watched before. */
  isOwnChat: boolean;
  /** The member has been told so. The session may end behind that notice, which is the last one. */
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
  OFFLINE: { stopType: BROAD_STOP_TYPE_ERROR_NETWORK_DISCONNECTED, notice: 'NETWORK_PROBLEM' },
  SENDING_FAILED: { stopType: BROAD_STOP_TYPE_STREAMING_IS_ENDED, notice: 'BROADCST_PROBLEM' },
};

/** The chat tells these of the channel whose it is. */
const toldOfStream: Verdicts = {
  BLACK: { stopType: BROAD_STOP_TYPE_REQUEST_BLACKLIST, notice: 'OFF_FORCE' },
  OFF_FORCE: { stopType: BROAD_STOP_TYPE_STREAMING_IS_FORCE_ENDED, notice: 'OFF_FORCE' },
  OFF: { stopType: BROAD_STOP_TYPE_STREAMING_IS_ENDED, notice: 'OFF' },
};

/**
 * Who may go on the air, and stay there. Any verdict, also an empty one, ends a start from the press on "Go live" on;
 * without one all goes on.
 */
export function getStudioVerdict({ event, isLive, isOwnChat, isSignedOut }: StudioFacts): StudioVerdict | undefined {
  if (isSignedOut) return undefined;
  if (!isLive) return always[event] ?? beforeAir[event];
  return always[event] ?? onAir[event] ?? (isOwnChat ? toldOfStream[event] : undefined);
}
