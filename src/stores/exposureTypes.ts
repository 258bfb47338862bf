/** Which of a hidden video's controls its viewer gets. */
export type PlayerExposureType =
  | 'default'
  | 'can-watch'
  | 'can-not-watch'
  | 'only-watch-player'
  | 'only-watch-view-admin';

/** What a hidden video's viewer may do with its chat and comments: anything, only read them, or not even see them. */
export type TalkExposureType = 'default' | 'only-watch-view' | 'all-hidden';
