import { Api } from '../http/Api';
import { endpoints } from './endpoints';

/** What the application reports of its use. Nothing comes back. */
export const Log = endpoints({
  postPageViewLog: (body: { pageType: string }) => Api.post('/log/page/view', body),
  postServiceInfoLog: (body: object) => Api.post('/log/serviceInfo', body),
  postWatchLiveLog: (body: object) => Api.post('/log/watchLive', body),
  postSearchKeywordLog: (body: object) => Api.post('/log/searchKeyword', body),
  postVodVinLog: (body: { vodNo: number }) => Api.post('/log/vod/vin', body),
  /** The time in milliseconds. */
  postVodVoutLog: (body: { vodNo: number; totalPlayTime: number }) => Api.post('/log/vod/vout', body),
  /** `logData` is the JSON text of a `CstatusLogData`. */
  postCstatusLog: (body: { clientType: 'VOD'; clientIdx: number; logData: string }) => Api.post('/log/cstatus', body),
});
