import type { AlertProps } from '@/components/alerts/Alert';
import { Alert as CommonAlert } from '@/components/alerts/Alert';

/** The alert of all that costs money. The confirm button leaves it open: the caller hides it. */
export const Alert = (props: AlertProps) => <CommonAlert {...props} staysOnConfirm isAlwaysDim />;
