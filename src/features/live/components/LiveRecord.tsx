import { useLiveInfoRecord } from '../hooks/useLiveInfoRecord';

/** Keeps the info store of the open stream, from which the whole live view reads. Draws nothing. */
export function LiveRecord() {
  useLiveInfoRecord();
  return null;
}
