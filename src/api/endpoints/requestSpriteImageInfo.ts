import { Api } from '../http/Api';

/** Where the media server keeps the pictures of a video. */
export const requestSpriteImageInfo = async <Info>({ url }: { url: string }): Promise<Info> =>
  (await Api.get<Info>(url)).data;
