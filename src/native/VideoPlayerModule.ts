import { NativeModules } from 'react-native';
import { createEventSource } from './createEventSource';
import { parseRecord } from './parseNativeEvent';
import type { VideoEvent, VideoPlayerModule as Module } from './types';

export const VideoPlayerModule: Module | undefined = NativeModules.VideoPlayerModule;

export const addVideoEventListener = createEventSource<VideoEvent>(VideoPlayerModule, 'videoEvent', parseRecord);
