/** Times are in milliseconds. */

/** How long the controls stay after the last touch: long enough to find a button. */
export const CONTROLS_TIME = 5000;

/** Their fade, and the fold of the play information that opens and closes with them. */
export const FADE_TIME = 300;

/** How long a finger rests on the bare picture to lock the screen. */
export const LOCK_TIME = 1500;

/** The same on the controls, where a finger may rest on its way to a button. */
export const LOCK_TIME_ON_CONTROLS = 2000;

/** Two taps on the picture in this time are one double tap. */
export const DOUBLE_TAP_TIME = 500;

/** What a single tap does waits only so long for a second one: a slow double tap sees it happen. */
export const SINGLE_TAP_TIME = 250;

/** How the native module looks after the phone's lock: its checks, and the time between them. */
export const PHONE_LOCK_CHECKS = [5, 50] as const;

/** Presses on the bell each send a request. More than so many within the time, and it pauses. */
export const BELL_LIMIT = { presses: 10, within: 10_000, pause: 6000 };

/** When the live view's code is loaded after the start: the first pictures go before it. */
export const SCREEN_LOAD_DELAY = 1000;

/** When the player's page is loaded for the first time: by then the first screen has its pictures. */
export const PAGE_LOAD_DELAY = 2000;

/** The pause before a failed stream is loaded anew, so that a server in trouble isn't flooded. */
export const RELOAD_DELAY = 500;

/** How long one report of buffering shows: a player may never say that it is over. */
export const SPINNER_TIME = 500;

/** The same for videos. */
export const VIDEO_SPINNER_TIME = 1000;

/** After a seek a video's own times move its seek bar again only once they tell of the new place. */
export const SEEK_SETTLE_TIME = 100;
