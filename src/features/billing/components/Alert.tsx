import type { AlertProps } from '@/components/alerts/Alert';
import { Alert as CommonAlert } from '@/components/alerts/Alert';

/** The alert of all that costs money: whoever confirms it decides whether it goes. */
export const Alert = (props: AlertProps) => <CommonAlert {...props} staysOnConfirm isAlwaysDim />;
