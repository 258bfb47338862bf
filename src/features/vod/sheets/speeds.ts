import { VodScreenSpeed } from '@/stores/vodPlayer';

/** In the order of the list. The normal speed has a name in place of its number. */
export const speeds = Object.values(VodScreenSpeed).sort((one, other) => one - other);

/** The texts of the application say what the normal speed is called. */
export const getSpeedLabel = (speed: VodScreenSpeed, defaultLabel: string) =>
  speed === VodScreenSpeed.DEFAULT ? defaultLabel : `${speed}x`;
