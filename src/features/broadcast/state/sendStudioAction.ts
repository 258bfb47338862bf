import { BroadcastModule } from '@/native/BroadcastModule';
import type { StudioAction } from './studioActions';

/** Where no native studio is installed, nothing happens. */
export const sendStudioAction = (action: StudioAction) => BroadcastModule?.processStudio?.(action);
