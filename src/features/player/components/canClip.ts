import type { PlayerControlsProps } from '../PlayerControls.types';

type Video = Pick<PlayerControlsProps, 'type' | 'channelId' | 'exposureType' | 'fileType' | 'isNormalUser'>;

/** Whether the viewer can share a video: a hidden one only if they may watch it all the same. */
export const isShareable = (exposureType: PlayerControlsProps['exposureType'] = 'default') =>
  exposureType === 'default' || exposureType === 'can-watch';

/** Clips are cut from the member's own videos. A hidden clip is cut no further by ordinary members. */
export const canClip = ({ type, channelId, exposureType, fileType, isNormalUser }: Video, ownChannelId?: string) =>
  type === 'vod' &&
  Boolean(ownChannelId) &&
  channelId === ownChannelId &&
  (isShareable(exposureType) || fileType !== 'clip' || !isNormalUser);
