import { path, toAddress } from '@/api/http/address';

/** The players send no access token, so the address of a hidden video holds a key instead. */
export const getVodPlaylist = (channelId: string, vodNo: number, playlistKey = '') =>
  toAddress(path`/media/vod/${channelId}/${vodNo}/master.m3u8`, playlistKey ? { key: playlistKey } : {});
