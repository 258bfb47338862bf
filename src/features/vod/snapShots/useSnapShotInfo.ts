import { useEffect } from 'react';
import { path, toAddress } from '@/api/http/address';
import { useGetSpriteImageMutate } from './useGetSpriteImageMutate';

export interface SnapShotSource {
  type: 'vod';
  channelId: string;
  vodNo: number;
}

/** Asks where the pictures of a video lie, and anew for another video. */
export function useSnapShotInfo<Info>(kind: 'boundaries' | 'sprites', { type, channelId, vodNo }: SnapShotSource) {
  const { mutate, ...answer } = useGetSpriteImageMutate<Info>();
  useEffect(() => {
    if (channelId && vodNo) mutate(toAddress(path`/media/${type}/${channelId}/${vodNo}/thumbnail/${kind}`));
  }, [mutate, type, channelId, vodNo, kind]);
  return answer;
}
