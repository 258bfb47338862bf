import type { SpriteImageInfo } from '@/api/records/snapShots';
import type { SnapShotSource } from './useSnapShotInfo';
import { useSnapShotInfo } from './useSnapShotInfo';

/** The sheets with all pictures of a video. */
export function useSpriteImage(source: SnapShotSource) {
  const { data: spriteImageInfo, isError, isSuccess } = useSnapShotInfo<SpriteImageInfo>('sprites', source);
  const getFullImgUrl = () => {
    const { base_url = '', count = 0 } = spriteImageInfo ?? {};
    return Array.from({ length: count }, (_, number) => `${base_url}/${number}.jpg`);
  };
  return { spriteImageInfo, getFullImgUrl, isError, isSuccess };
}
