import type { QualityOption } from '@/stores/qualityOption';
import { automaticQuality } from '@/stores/qualityOption';

const VARIANT = /^#EXT-X-STREAM-INF:(.*)$/gm;

/** Attributes stand between commas; a quoted value may hold some itself. */
function readAttributes(line: string): Record<string, string | undefined> {
  return Object.fromEntries([...line.matchAll(/([A-Z0-9-]+)=("[^"]*"|[^,]*)/g)].map(([, name, value]) => [name, value]));
}

function toOption(line: string): QualityOption {
  const { BANDWIDTH, RESOLUTION } = readAttributes(line);
  const [, width = 0, height = 0] = (/^(\d+)x(\d+)$/.exec(RESOLUTION ?? '') ?? []).map(Number);
  const value = Math.min(width, height);
  if (!value) throw new Error(`A quality without a size: ${line}`);
  return { bandwidth: Number(BANDWIDTH), resolution: { width, height }, label: `${value}p`, value };
}

/** The qualities that a master playlist offers, highest first, after the automatic one. */
export function toQualityList(playlist: string): QualityOption[] {
  const options = [...playlist.matchAll(VARIANT)].map(([, line = '']) => toOption(line));
  if (!options.length) throw new Error('No master playlist');
  options.sort((one, other) => other.value - one.value);
  const unique = new Map([automaticQuality, ...options].map((option) => [JSON.stringify(option), option]));
  return [...unique.values()];
}
