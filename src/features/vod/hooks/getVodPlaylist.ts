import { path, toAddress } from '@/api/http/address';

/** The players say nothing of who watches, so a hidden video has a key in its address. */
export const getVodPlaylist = (channelId: string, vodNo: number, playlistKey = '') =>
  toAddress(path`/media/vod/${channelId}/${vodNo}/master.m3u8`, playlistKey ? { key: playlistKey } : {});
