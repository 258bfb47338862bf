import type { PlayerControlsProps } from '../PlayerControls.types';

type Video = Pick<PlayerControlsProps, 'type' | 'channelId' | 'exposureType' | 'fileType' | 'isNormalUser'>;

/** A hidden video is shared by nobody but those who may see it all the same. */
export const isShareable = (exposureType: PlayerControlsProps['exposureType'] = 'default') =>
  exposureType === 'default' || exposureType === 'can-watch';

/** Clips are cut from the member's own videos. A hidden clip is cut no further by ordinary members. */
export const canClip = ({ type, channelId, exposureType, fileType, isNormalUser }: Video, ownChannelId?: string) =>
  type === 'vod' &&
  Boolean(ownChannelId) &&
  channelId === ownChannelId &&
  (isShareable(exposureType) || fileType !== 'clip' || !isNormalUser);
