/** The server's codes for a video that can't be watched, by the request that they answer. */
const meanings = {
  detail: {
    VOD1000: 'isDeleteVideo',
    VOD1014: 'isDeleteVideo',
    VOD1008: 'isHidden',
    VOD1017: 'isStop',
    VOD1018: 'isStop',
    VOD1011: 'isBlock',
    VOD1005: 'isRegionRefused',
  },
  category: { CHA43005: 'isRegionRefused' },
  channel: {
    CHA30006: 'isDeleteVideo',
    CHA30071: 'isDeleteVideo',
    CHA30015: 'isDeleteVideo',
    CHA30016: 'isBlock',
  },
  playlist: { VOD1011: 'isBlock' },
} as const satisfies Record<string, Record<string, string>>;

export type VodRefusal = 'isDeleteVideo' | 'isHidden' | 'isStop' | 'isBlock' | 'isRegionRefused';

/** Any other code, and a lost request, means nothing for the video. */
export const toVodRefusal = (asked: keyof typeof meanings, code = ''): VodRefusal | undefined =>
  (meanings[asked] as Partial<Record<string, VodRefusal>>)[code];
