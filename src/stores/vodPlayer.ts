export const VodScreenSpeed = {
  X_025: 0.25,
  X_05: 0.5,
  X_075: 0.75,
  DEFAULT: 1,
  X_125: 1.25,
  X_15: 1.5,
  X_175: 1.75,
  X_2: 2,
} as const;

export type VodScreenSpeed = (typeof VodScreenSpeed)[keyof typeof VodScreenSpeed];

/** The highest bit rate at which each size is played. */
export const VodScreenQuality = {
  P_1080: 6_000_000,
  P_720: 3_500_000,
  P_480: 1_800_000,
  P_360: 1_000_000,
} as const;

/** By the shorter side of the picture. A size that isn't here plays without a limit. */
export const VodScreenQualityMap: Partial<Record<number, number>> = {
  1080: VodScreenQuality.P_1080,
  720: VodScreenQuality.P_720,
  480: VodScreenQuality.P_480,
  360: VodScreenQuality.P_360,
};

export const VIDEO_PLAYER_STATES = { PAUSED: 'paused', PLAYING: 'playing', ENDED: 'ended' } as const;
