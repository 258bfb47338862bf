import { VideoViewEventEmitter, type VideoViewRequest } from './VideoViewEventEmitter';

const liveNavigate = (params: VideoViewRequest['params']) => VideoViewEventEmitter.liveNavigate(params);
const vodNavigate = (params: VideoViewRequest['params']) => VideoViewEventEmitter.vodNavigate(params);

export const useVideoViewEvent = () => ({ liveNavigate, vodNavigate });
