import { useEffect, useState } from 'react';
import { addTimestampQuery, getPictureStamp } from './format/pictureAddress';

/** So many milliseconds pictures share a stamp: a card that is scrolled back into view finds its picture loaded. */
const SHARED_TIME = 5 * 60_000;

/** The stamp with which newly shown pictures start, and when it was made. */
let shared = { stamp: '', time: -Infinity };

function renewStamp(): string {
  shared = { stamp: getPictureStamp(), time: Date.now() };
  return shared.stamp;
}

const getSharedStamp = () => (Date.now() - shared.time < SHARED_TIME ? shared.stamp : renewStamp());

/**
 * The address of a picture that may change on the server under the same `url`. Its stamp has the picture fetched anew:
 * when `isRefreshing` turns on, as for all pictures shown later, and for this one alone when `isFar` does, since the
 * viewer has moved away from it. Without a `url`, or when it failed to load, there is no address but a placeholder.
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
