/** LANDSCAPE-LEFT: the top of the phone points to the left. */
export type Orientation = 'PORTRAIT' | 'PORTRAIT-UPSIDEDOWN' | 'LANDSCAPE-LEFT' | 'LANDSCAPE-RIGHT' | 'UNKNOWN';

export type OrientationLock = Extract<Orientation, 'PORTRAIT' | 'LANDSCAPE-LEFT' | 'LANDSCAPE-RIGHT'>;

/** The window's orientation follows the last lock; the phone in the hand may be turned otherwise. */
export interface OrientationService {
  lockToPortrait(): void;
  lockToLandscapeLeft(): void;
  lockToLandscapeRight(): void;
  /** How the window stands. */
  getOrientation(): Promise<Orientation>;
  isAutoRotateOn(): Promise<boolean>;
  /** Each turn of the phone itself, whatever the lock. Returns the removal of the listener. */
  addDeviceListener(listener: (orientation: Orientation) => void): () => void;
  /** Each lock, with the orientation just locked. Returns the removal of the listener. */
  addLockListener(listener: (orientation: OrientationLock) => void): () => void;
}
