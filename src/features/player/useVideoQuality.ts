import { useEffect, useState } from 'react';
import { readPlaylist } from '@/platform/video/readPlaylist';
import type { QualityOption } from '@/stores/qualityOption';
import { toQualityList } from './hooks/toQualityList';

/** The qualities that a master playlist offers. Empty until it has been read, and when that fails. */
export function useVideoQuality(m3u8Url: string): QualityOption[] {
  const [read, setRead] = useState<{ m3u8Url: string; qualities: QualityOption[] }>();

  useEffect(() => {
    const reading = new AbortController();
    readPlaylist(m3u8Url, reading.signal)
      .then((playlist) => setRead({ m3u8Url, qualities: toQualityList(playlist) }))
      .catch((error: unknown) => {
        if (!reading.signal.aborted) console.warn('Error parsing M3U8 file:', error);
      });
    return () => reading.abort();
  }, [m3u8Url]);

  return read?.m3u8Url === m3u8Url ? read.qualities : none;
}

const none: QualityOption[] = [];
