import type { StudioAction } from '@/features/broadcast/state/studioActions';
import type { NativeEvent } from './events';
import type { ResolutionType } from './studioQuality';

/** Adds a listener and returns its removal. */
export type AddNativeEventListener = (listener: (event: NativeEvent) => void) => () => void;

/** Whatever is optional may be missing on a phone. Sizes are physical pixels. */
export interface KivoNativeModule {
  /** Gives the JSON text of `topBar`, `bottomBar` and `screenHeight`. */
  getSystemBarHeight(callback: (text: string) => void): void;
  /** Hides the system's bars when a player fills the screen, and brings them back. */
  changeSystemBar?(isFullScreen: boolean): void;
  /** Reports of the screen lock and of phone calls, on while a player is open. The numbers: checks, and ms between. */
  getEventWhenScreenLocked?(isOn: boolean, checkCount: number, checkInterval: number): void;
  releaseCallCatcher?(): void;
  getEventFoldableState?(isOn: boolean): void;
  /** Gives the JSON text of `model` and `isFoldable`. */
  isFolderDevice?(callback: (text: string) => void): void;
  /** Gives how far the phone is open. */
  getScreenCheckInFoldable?(callback: (state: number) => void): void;
  requestAppExit?(): void;
  check64BitDevice?(callback: (is64Bit: boolean) => void): void;
}

/** Android's picture-in-picture: the application goes on in a small window when it is left. */
export interface PIPModule {
  /** With the native handle of the player's view. */
  setupPip(viewHandle: number | null): void;
  releasePip(): void;
  changePlaybackState(isPlaying: boolean): void;
}

/** Watches the native video player. */
export interface VideoPlayerModule {
  startObserver(): void;
  stopObserver(): void;
}

/** What the native video player plays: `bitrate` on iOS, the size on Android. */
export interface VideoEvent {
  bitrate?: number;
  width?: number;
  height?: number;
}

type StudioOrientation = 'PORTRAIT' | 'LANDSCAPE-LEFT' | 'LANDSCAPE-RIGHT';

/** With what the native studio starts. */
export interface StudioInitConfig {
  /** 0 is the back camera, 1 the front one. */
  camera_id: number;
  is_backside: boolean;
  enable_front_mirror: boolean;
  /** The stream's size lying on its side, its bit rate and the resolution type to which they belong. */
  width: number;
  height: number;
  bitrate: number;
  resolution: ResolutionType;
  title: string;
  /** The channel's id. */
  id: string;
  /** How often the studio checks whether the phone is locked, and how many milliseconds apart. */
  lock_check_count: number;
  lock_check_ms: number;
}

/** A flag, or JSON text with a `reason` and `isSupport60Fps`. */
export type StudioInitResult = boolean | string;

/** What not every studio can do: hide the picture from viewers, filter, light up and mirror it. */
export type StudioFeature = 'cover' | 'filter' | 'light' | 'mirror';

/** The native studio: camera, microphone and the way to the ingest server. */
export interface BroadcastModule {
  /** `viewId`: native handle of the `CustomCameraView`. */
  initStudio?(config: StudioInitConfig, viewId: number, callback: (result: StudioInitResult) => void): void;
  setStreamUrl?(url: string): void;
  /** Reports "b_startBroadcastFailed" when nothing can be sent, also later on. */
  startBroadcast?(): void;
  stopBroadcast?(stopType: number): void;
  processStudio?(action: StudioAction): void;
  unsupported?: StudioFeature[];
  lockOrientation?(orientation: StudioOrientation): void;
  changeSystemBarByOrientation?(orientation: StudioOrientation): void;
  /** Zooms the camera, from 1 to 5. */
  setZoom?(scale: number): void;
  showOverlayView?(): void;
  releaseStudio?(): void;
}

/** The App Store's refund sheet, for test builds. */
export interface StoreKitTest {
  beginRefundProcess(transactionId: number): Promise<void>;
}
