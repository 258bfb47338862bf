import { useEffect, useState } from 'react';
import { addTimestampQuery, getPictureStamp } from './format/pictureAddress';

/**
 * For a picture that may change behind its address: fetched anew when it is first shown and each time `isRefreshing`
 * turns on. There is no address, and the caller shows its placeholder, while none is given or once it failed to load.
 */
export function useStampedPicture(url: string | undefined, isRefreshing: boolean) {
  const [stamp, setStamp] = useState(getPictureStamp);
  const [failedUrl, setFailedUrl] = useState<string>();

  useEffect(() => {
    if (isRefreshing) setStamp(getPictureStamp());
  }, [isRefreshing]);

  return {
    address: url && url !== failedUrl ? addTimestampQuery(url, stamp) : undefined,
    onError: () => setFailedUrl(url),
  };
}
