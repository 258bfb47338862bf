import type { PhonePermissionStatus } from '../browser/protocol';

type AndroidPermission =
  | 'android.permission.CAMERA'
  | 'android.permission.RECORD_AUDIO'
  | 'android.permission.POST_NOTIFICATIONS'
  | 'android.permission.READ_PHONE_STATE';

type IosPermission =
  | 'ios.permission.CAMERA'
  | 'ios.permission.MICROPHONE'
  | 'ios.permission.APP_TRACKING_TRANSPARENCY';

export type Permission = AndroidPermission | IosPermission;

export type PermissionStatus = PhonePermissionStatus;

export interface Permissions {
  check<Asked extends Permission>(permissions: Asked[]): Promise<Record<Asked, PermissionStatus>>;
  /** Asks for all of them together, where the person has not decided yet. */
  request<Asked extends Permission>(permissions: Asked[]): Promise<Record<Asked, PermissionStatus>>;
  /** Whether the application may show notifications; asks where the person has not decided yet. */
  requestNotifications(): Promise<PermissionStatus>;
  /** The same answer, without ever asking. */
  checkNotifications(): Promise<PermissionStatus>;
  /** Opens the system's settings of this application. */
  openSettings(): Promise<void>;
}
