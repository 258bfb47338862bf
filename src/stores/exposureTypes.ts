/** How far the viewer may see a hidden video. */
export type PlayerExposureType =
  | 'default'
  | 'can-watch'
  | 'can-not-watch'
  | 'only-watch-player'
  | 'only-watch-view-admin';

/** The same for what is said about it. */
export type TalkExposureType = 'default' | 'only-watch-view' | 'all-hidden';
