interface NotificationChannel {
  id: string;
  name: string;
}

interface LocalNotification {
  title: string;
  body: string;
  /** Comes back when the notification is pressed. */
  data: Record<string, string>;
  channelId: string;
  pressActionId: string;
}

export type PressedNotification = Pick<LocalNotification, 'data' | 'pressActionId'>;

export interface Notifications {
  /** Creates or changes a channel of high importance, with a badge; gives its id. */
  createChannel(channel: NotificationChannel): Promise<string>;
  display(notification: LocalNotification): Promise<void>;
  /** The notification whose press started the application, once. iOS tells it as a press. */
  takeLaunchNotification(): Promise<PressedNotification | null>;
  /** Presses while the application runs, on the screen or behind it. Returns the removal of the listener. */
  onPress(listener: (notification: PressedNotification) => void): () => void;
}
