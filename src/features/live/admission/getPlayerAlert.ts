import type { LiveStatus } from '@/features/chat/liveStatus';
import type { PlayerAlertType } from '@/stores/playerAlertType';

interface AlertReasons {
  /** The server refuses the stream's category where the viewer is. */
  isRegionRefused: boolean;
  isAdult: boolean;
  /** The viewer wants to watch a stream for adults. */
  hasAgreed: boolean;
  isOffline: boolean;
  liveStatus: LiveStatus;
  hasEnded: boolean;
}

/** What stands in place of the live picture. The first reason that holds wins. */
export function getPlayerAlert(reasons: AlertReasons): PlayerAlertType | undefined {
  const { isRegionRefused, isAdult, hasAgreed, isOffline, liveStatus, hasEnded } = reasons;
  if (isRegionRefused || liveStatus === 'COUNTRY_RESTRICT') return 'region-limit';
  if (isAdult && !hasAgreed) return 'age-limit';
  // A suspended viewer sees a dialog instead, the `LiveStatusAlert`.
  if (liveStatus === 'VIEWER_SUSPENDED') return undefined;
  if (isOffline || liveStatus === 'NETWORK_ERROR') return 'network-error';
  if (hasEnded) return 'live-end';
  return undefined;
}
