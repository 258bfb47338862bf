import type { PhonePermissionStatus } from '../browser/protocol';

export type AndroidPermission =
  | 'android.permission.CAMERA'
  | 'android.permission.RECORD_AUDIO'
  | 'android.permission.POST_NOTIFICATIONS'
  | 'android.permission.READ_PHONE_STATE';

export type IosPermission =
  | 'ios.permission.CAMERA'
  | 'ios.permission.MICROPHONE'
  | 'ios.permission.APP_TRACKING_TRANSPARENCY';

export type Permission = AndroidPermission | IosPermission;

export type PermissionStatus = PhonePermissionStatus;

export type AndroidPermissionAnswer = 'granted' | 'denied' | 'never_ask_again';

export interface Permissions {
  check<Asked extends Permission>(permissions: Asked[]): Promise<Record<Asked, PermissionStatus>>;
  /** Asks for all of them together, where the person has not decided yet. */
  request<Asked extends Permission>(permissions: Asked[]): Promise<Record<Asked, PermissionStatus>>;
  /** The same in Android's own words. */
  requestAndroid<Asked extends AndroidPermission>(
    permissions: Asked[],
  ): Promise<Record<Asked, AndroidPermissionAnswer>>;
  /** Whether the application may show notifications; asks where the person has not decided yet. */
  requestNotifications(): Promise<PermissionStatus>;
  /** Opens the system's settings of this application. */
  openSettings(): Promise<void>;
}
