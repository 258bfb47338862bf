import type { PlayerExposureType, TalkExposureType } from '@/stores/exposureTypes';
import type { PlayerAlertType } from '@/stores/playerAlertType';

export interface VodFacts {
  isHidden: boolean;
  /** The administrators hid it. */
  isHiddenByAdmin: boolean;
  isAdult: boolean;
  isRegionRefused: boolean;
  isGuest: boolean;
  /** What a member is to the video, and to the service. */
  isOwner: boolean;
  isNormalUser: boolean;
  isRole2User: boolean;
  /** The viewer wants to watch a video for adults. */
  hasAgreed: boolean;
  /** The network went, and nobody has pressed "Reconnecting" since it came back. */
  isNetworkLost: boolean;
}

/** What stands in place of the picture. The first reason that holds wins. */
function getAlert(facts: VodFacts): PlayerAlertType | undefined {
  if (facts.isRegionRefused) return 'region-limit';
  if (facts.isHidden && (facts.isGuest || (facts.isNormalUser && !facts.isOwner))) return 'nondisclosure';
  if (facts.isAdult && !facts.hasAgreed) return 'age-limit';
  if (facts.isNetworkLost) return 'network-error';
  return undefined;
}

/** How far the picture of a hidden video may be seen. */
function getPlayerExposure(facts: VodFacts): PlayerExposureType {
  if (!facts.isHidden) return 'default';
  if (facts.isOwner) return 'only-watch-player';
  if (facts.isNormalUser) return 'can-not-watch';
  if (facts.isHiddenByAdmin) return 'only-watch-view-admin';
  return facts.isRole2User ? 'can-watch' : 'default';
}

/** How far the chat and the comments of a hidden video may be seen. */
function getTalkExposure({ isHidden, isOwner, isNormalUser, isRole2User }: VodFacts): TalkExposureType {
  if (!isHidden) return 'default';
  if (isOwner) return 'only-watch-view';
  if (isNormalUser) return 'all-hidden';
  return isRole2User ? 'only-watch-view' : 'default';
}

/** Who may see what of a video. */
export const getVodAdmission = (facts: VodFacts) => ({
  playerAlertType: getAlert(facts),
  playerExposureType: getPlayerExposure(facts),
  chatAndCommentExposureType: getTalkExposure(facts),
});
