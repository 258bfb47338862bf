/** The single pictures of a video. Each lies at `base_url`/number.jpg. */
export interface SnapShotBoundaryInfo {
  base_url: string;
  /** The number of the last picture. */
  end_number: number;
}

/** The sheets, of many small pictures each. They lie at `base_url`/number.jpg too. */
export interface SpriteImageInfo {
  base_url: string;
  count: number;
}
