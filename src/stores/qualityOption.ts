/** One entry of a player's quality list. */
export interface QualityOption {
  /** Bits per second, as the playlist gives them; 0 where the player chooses. */
  bandwidth: number;
  resolution: { width: number; height: number };
  /** "Auto", or the shorter side as in "720p". */
  label: string;
  /** The shorter side in pixels; 0 where the player chooses. */
  value: number;
}

export const automaticQuality: QualityOption = {
  bandwidth: 0,
  resolution: { width: 0, height: 0 },
  label: 'Auto',
  value: 0,
};
