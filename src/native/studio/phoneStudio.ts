import type { ApiVideoLiveStreamMethods } from '@api.video/react-native-livestream';
import { createRef } from 'react';
import type { NativeEvent } from '../events';
import { BROAD_EVENT_TYPE_FAILED_START_BROADCAST } from '../events';
import type { AddNativeEventListener, BroadcastModule } from '../types';
import { closedCamera, usePhoneCamera } from './usePhoneCamera';

const READY = 1000;

const listeners = new Set<(event: NativeEvent) => void>();

export const addPhoneStudioListener: AddNativeEventListener = (listener) => {
  listeners.add(listener);
  return () => listeners.delete(listener);
};

/** The camera view also reports the end of a stopped stream. Nobody is live then, so the listener ignores it. */
export const reportFailure = () =>
  listeners.forEach((listener) => listener({ type: BROAD_EVENT_TYPE_FAILED_START_BROADCAST, payload: {} }));

export const phoneStream = createRef<ApiVideoLiveStreamMethods>();

const toSide = (isBackside: boolean) => (isBackside ? 'back' : 'front');

let streamUrl = '';

/** The studio of a phone without the own native one: a published camera view, which sends by RTMP. */
export const phoneStudio: BroadcastModule = {
  unsupported: ['cover', 'filter', 'light', 'mirror'],

  initStudio({ is_backside, resolution }, viewId, callback) {
    usePhoneCamera.setState({ isOpen: true, side: toSide(is_backside), quality: resolution });
    callback(JSON.stringify({ isSuccess: true, reason: READY, viewId, isSupport60Fps: false }));
  },

  setStreamUrl(url) {
    streamUrl = url;
  },

  async startBroadcast() {
    const [, server, key] = /^(rtmps?:.*\/)([^/]+)$/.exec(streamUrl) ?? [];
    try {
      if (!server || !key) throw new Error('A phone sends by RTMP alone.');
      if (!phoneStream.current) throw new Error('The camera is closed.');
      await phoneStream.current.startStreaming(key, server);
    } catch (error) {
      console.warn('studio', String(error));
      reportFailure();
    }
  },

  stopBroadcast: () => phoneStream.current?.stopStreaming(),

  processStudio(action) {
    if (action.request_type === 5) usePhoneCamera.setState({ side: toSide(action.is_backside) });
    if (action.request_type === 10) usePhoneCamera.setState({ isMuted: action.enable });
    if (action.request_type === 11) usePhoneCamera.setState({ quality: action.type });
  },

  setZoom: (scale) => phoneStream.current?.setZoomRatio(scale),

  releaseStudio() {
    phoneStream.current?.stopStreaming();
    usePhoneCamera.setState(closedCamera);
    streamUrl = '';
  },
};
