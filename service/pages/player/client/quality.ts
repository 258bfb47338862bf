import type Hls from 'hls.js';
import type { PageMessages } from '@/features/live/engines/PlayerBridgeMessage';

type Report = PageMessages['web-player-quality'];

const AUTOMATIC = 'autoText';

const sizeOf = ({ width, height }: { width: number; height: number }) => Math.min(width, height);

/** The size that "720p" names; 0 for every name that leaves the choice to the page. */
export const toSize = (label = ''): number => Number(/^(\d+)p$/.exec(label)?.[1] ?? 0);

/** Which qualities a stream has, and which one plays. */
export function toReport({ levels, currentLevel, manualLevel }: Hls): Report {
  const sizes = [...new Set(levels.map(sizeOf))].sort((one, other) => other - one);
  const playing = levels[manualLevel] ?? levels[currentLevel];
  const resolution = playing ? sizeOf(playing) : 0;
  return {
    qualityList: [AUTOMATIC, ...sizes.map((size) => `${size}p`)].map((text) => ({ text })),
    showQuality: { trackId: manualLevel },
    currentQualityList: {
      label: manualLevel === -1 ? AUTOMATIC : `${resolution}p`,
      resolution,
      trackId: manualLevel,
    },
  };
}
