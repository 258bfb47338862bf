import { useMutation } from '@tanstack/react-query';
import { requestSpriteImageInfo } from '@/api/endpoints/requestSpriteImageInfo';

/** Takes a complete address. Of several requests the last one counts. */
export const useGetSpriteImageMutate = <Info>() =>
  useMutation({ mutationFn: (url: string) => requestSpriteImageInfo<Info>({ url }) });
