/** The operating system, fixed for the life of the application. */
export interface System {
  IsIos: boolean;
  IsAndroid: boolean;
  /** Android 10 and earlier. */
  IsAndroidTenDown: boolean;
  /** Android's API level; 0 on iOS. */
  apiLevel: number;
  /** As its settings page names it, such as "14" or "18.5". */
  osVersion: string;
  /** Physical pixels in one layout unit. */
  pixelRatio: number;
}
