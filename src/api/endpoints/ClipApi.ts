import { Api } from '../http/Api';
import { endpoints } from './endpoints';

export interface ClipSaveRequest {
  vodNo: number;
  categoryIdx?: number;
  titleName: string;
  /** The part of the video, in milliseconds from its start. */
  startTime: number;
  endTime: number;
}

export const ClipApi = endpoints({
  save: (body: ClipSaveRequest) => Api.post('/vod/clip/save', body),
});
