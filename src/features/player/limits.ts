/** Times are in milliseconds. */

/** How long the controls stay after the last touch: long enough to find a button. */
export const CONTROLS_TIME = 5000;

/** How long the controls take to fade. The play information, which opens and closes with them, folds as fast. */
export const FADE_TIME = 300;

/** How long a finger rests on the bare picture to lock the screen. */
export const LOCK_TIME = 1500;

/** How long a finger rests on the controls to lock the screen. There it may also rest on its way to a button. */
export const LOCK_TIME_ON_CONTROLS = 2000;

/** Two taps on the picture in this time are one double tap. */
export const DOUBLE_TAP_TIME = 500;

/** How long a single tap waits for a second one. In a slower double tap it takes effect before the second comes. */
export const SINGLE_TAP_TIME = 250;

/**
 * Who enlarges Android's small window is back in the application in this time. Ample, since a video that plays on after a
 * quick return does less harm than one that is lost.
 */
export const ENLARGE_TIME = 2000;

/** How many times the native module checks whether the phone is locked, and the time between two checks. */
export const PHONE_LOCK_CHECKS = [5, 50] as const;

/** Each press on the notification bell sends a request. After so many presses within the time the bell pauses. */
export const BELL_LIMIT = { presses: 10, within: 10_000, pause: 6000 };

/** When the live view's code is loaded after the start: the first pictures go before it. */
export const SCREEN_LOAD_DELAY = 1000;

/** When the player's page is loaded for the first time: by then the first screen has its pictures. */
export const PAGE_LOAD_DELAY = 2000;

/** The pause before a failed stream is loaded anew, so that a server in trouble isn't flooded. */
export const RELOAD_DELAY = 500;

/** The same for the page that plays live streams, which takes a phone more work. */
export const PAGE_RELOAD_DELAY = 2000;

/** How long one report of buffering shows: a player may never say that it is over. */
export const SPINNER_TIME = 500;

/** How long one report of buffering shows on a video. */
export const VIDEO_SPINNER_TIME = 1000;

/** The space above and below the chat's input, in layout units. */
export const CHAT_INPUT_MARGIN = 8;

/** What the input takes of the chat with a single line and that space. */
export const CHAT_INPUT_ROOM = 44 + 2 * CHAT_INPUT_MARGIN;

/** How long the seek bar ignores a video's own times after a seek, since they may still tell of the old place. */
export const SEEK_SETTLE_TIME = 100;

/** The least width of a window in full screen that has room for the chat beside the picture. */
export const BESIDE_WIDTH = 560;
