import { BroadcastModule } from '@/native/BroadcastModule';
import type { StudioFeature } from '@/native/types';

/** The studios of some phones can do less. Controls that would do nothing are left out. */
export const studioCan = (feature: StudioFeature) => !BroadcastModule?.unsupported?.includes(feature);
