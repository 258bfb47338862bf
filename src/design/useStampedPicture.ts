import { useEffect, useState } from 'react';
import { addTimestampQuery, getPictureStamp } from './format/pictureAddress';

/** A card that is built anew, as when its list is scrolled back, finds its picture loaded for so many milliseconds. */
const SHARED_TIME = 5 * 60_000;

/** What every picture that is first shown starts with. */
let shared = { stamp: '', time: -Infinity };

function renewStamp(): string {
  shared = { stamp: getPictureStamp(), time: Date.now() };
  return shared.stamp;
}

const getSharedStamp = () => (Date.now() - shared.time < SHARED_TIME ? shared.stamp : renewStamp());

/**
 * For a picture that may change behind its address: fetched anew when it is first shown and each time `isRefreshing`
 * turns on, as do all that are shown after it; `isFar` fetches this one alone anew. There is no address, and the caller
 * shows its placeholder, while none is given or once it failed to load.
 */
export function useStampedPicture(url: string | undefined, isRefreshing: boolean, isFar = false) {
  const [stamp, setStamp] = useState(getSharedStamp);
  const [wasFar, setWasFar] = useState(isFar);
  const [failedUrl, setFailedUrl] = useState<string>();

  if (isFar !== wasFar) {
    setWasFar(isFar);
    if (isFar) setStamp(getPictureStamp());
  }

  useEffect(() => {
    if (isRefreshing) setStamp(renewStamp());
  }, [isRefreshing]);

  return {
    address: url && url !== failedUrl ? addTimestampQuery(url, stamp) : undefined,
    onError: () => setFailedUrl(url),
  };
}
