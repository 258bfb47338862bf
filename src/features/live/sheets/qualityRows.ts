import { resolveLabel } from '@/features/player/resolveLabel';
import type { Size } from '@/platform/window/types';
import type { QualityOption } from '@/stores/qualityOption';
import { automaticQuality } from '@/stores/qualityOption';
import type { PageQuality } from '../engines/PlayerBridgeMessage';

interface Playing {
  /** The viewer's choice. */
  screenQulity: QualityOption;
  /** The size of the picture; 0 by 0 where only the player's page knows it. */
  playerResolution: Size;
  /** As the page reported last; none where a video view plays. */
  currentQuality: PageQuality | null;
  /** The web player page plays, not a video view. */
  isPage: boolean;
}

/** The size that the page plays; 0 while it chooses by itself, nothing before its first report. */
const getPageSize = (quality: PageQuality | null) => (quality?.trackId === -1 ? 0 : quality?.resolution);

/** How one entry of the quality list is shown. */
export function toQualityRow(option: QualityOption, playing: Playing) {
  const { screenQulity, playerResolution, currentQuality, isPage } = playing;
  const name = resolveLabel(option, playerResolution);
  const pageSize = getPageSize(currentQuality);
  const isPlaying = isPage ? option.value === pageSize : option.label === screenQulity.label;
  const isSelected = isPage && screenQulity.value !== 0 ? option.value === screenQulity.value : isPlaying;
  if (!name.includes(automaticQuality.label)) return { title: name, isSelected };
  if (!isPlaying) return { title: automaticQuality.label, isSelected };
  const pageName = currentQuality?.label === 'autoText' ? automaticQuality.label : currentQuality?.label;
  return { title: (isPage && pageName) || name, isSelected };
}

/** Whether a choice would change nothing. */
export function isCurrentChoice(option: QualityOption, { screenQulity, currentQuality, isPage }: Playing): boolean {
  if (!isPage) return option.resolution.height === screenQulity.resolution.height;
  if (option.value !== screenQulity.value) return false;
  return option.value !== 0 || currentQuality?.trackId === -1;
}
