export interface AlertButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
}

export interface SystemAlert {
  title: string;
  message?: string;
  /** One to three. */
  buttons: AlertButton[];
}

/** Shows the system's own alert, which only its buttons close. Alerts that come meanwhile wait for their turn. */
export type ShowAlert = (alert: SystemAlert) => void;
