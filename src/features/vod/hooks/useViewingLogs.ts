import { useEffect, useState } from 'react';
import { Log } from '@/api/endpoints/Log';
import { VodApi } from '@/api/endpoints/VodApi';
import { useVodInfoStore } from '@/stores/useVodInfoStore';

/** Milliseconds after which a video counts as watched, pauses included. */
const READ_TIME = 30_000;

const ignore = (error: unknown) => console.warn('viewing log', String(error));

/** Tells the server that somebody watches, for how long, and of the view that counts. */
export function useViewingLogs() {
  // This video's number. When another video opens, the store has the new number before this one's last log is sent.
  const [vodNo] = useState(() => useVodInfoStore.getState().vodNo);
  const isViewing = useVodInfoStore(({ isVodInfoLoading, playStart }) => playStart && !isVodInfoLoading);

  useEffect(() => {
    if (!isViewing || !vodNo) return undefined;
    const start = Date.now();
    Log.postVodVinLog({ vodNo }).catch(ignore);
    const read = setTimeout(() => void VodApi.postVodRead(vodNo).catch(ignore), READ_TIME);
    return () => {
      clearTimeout(read);
      Log.postVodVoutLog({ vodNo, totalPlayTime: Date.now() - start }).catch(ignore);
    };
  }, [isViewing, vodNo]);
}
