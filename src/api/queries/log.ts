import { Log } from '../endpoints/Log';
import type { CstatusLogData } from '../records/video';
import { createMutation } from './createMutation';

interface BufferingReport {
  clientType: 'VOD';
  /** The video's number. */
  clientIdx: number;
  logData: CstatusLogData;
}

export const usePostPageViewLog = createMutation(Log.postPageViewLog);
export const usePostVodVinLog = createMutation(Log.postVodVinLog);
export const usePostVodVoutLog = createMutation(Log.postVodVoutLog);
export const usePostCstatusLog = createMutation(({ logData, ...report }: BufferingReport) =>
  Log.postCstatusLog({ ...report, logData: JSON.stringify(logData) }),
);
