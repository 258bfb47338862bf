import dayjs from 'dayjs';

/** The address of the default profile picture contains it. */
export const SUFFIX_DEFAULT_URL = 'default-profile-img';

/** The local time, precise to the second. */
export const getPictureStamp = () => dayjs().format('YYYYMMDDHH:mm:ss');

/**
 * Makes the address a new one, so that a picture that changed behind it is fetched again. The default picture never
 * changes, and a picture file of the device has no address that could take a stamp.
 */
export const addTimestampQuery = (url: string, stamp: string): string =>
  /^https?:/.test(url) && !url.includes(SUFFIX_DEFAULT_URL) ? `${url}?${stamp}` : url;
