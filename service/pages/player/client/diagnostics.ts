import type Hls from 'hls.js';
import { tell } from './application';

interface Line {
  at: Date;
  kind: 'event' | 'response';
  text: string;
}

export type View = 'log' | 'event' | 'response' | 'stats';

const KEPT = 1000;
const REDRAW_INTERVAL = 500;
const SHOWN = 40;

const panel = document.querySelector('pre')!;
let lines: Line[] = [];
let view: View | undefined;
let redraw: ReturnType<typeof setInterval>;

const toText = ({ at, kind, text }: Line) => `${at.toISOString().slice(11, 23)} ${kind} ${text}`;
const ofKind = (kind: Line['kind']) => lines.filter((line) => line.kind === kind);

function add(kind: Line['kind'], text: string, at = new Date()) {
  lines = [...lines.slice(1 - KEPT), { at, kind, text }];
}

export const logEvent = (text: string) => add('event', text);

/** Writes down what the page asks for and what its video does. */
export function watch(video: HTMLVideoElement) {
  const names = ['loadeddata', 'playing', 'waiting', 'stalled', 'seeking', 'pause', 'ended', 'error'];
  names.forEach((name) => video.addEventListener(name, () => logEvent(`${name} at ${video.currentTime.toFixed(1)}`)));
  new PerformanceObserver((list) => {
    for (const { name, startTime, duration } of list.getEntries()) {
      const at = new Date(performance.timeOrigin + startTime);
      add('response', `${new URL(name).pathname} ${duration.toFixed()} ms`, at);
    }
  }).observe({ type: 'resource', buffered: true });
}

function getStats(video: HTMLVideoElement, hls?: Hls): string {
  const { buffered, currentTime, videoWidth, videoHeight } = video;
  const { droppedVideoFrames, totalVideoFrames } = video.getVideoPlaybackQuality();
  const ahead = buffered.length ? buffered.end(buffered.length - 1) - currentTime : 0;
  return [
    `picture ${videoWidth} × ${videoHeight}`,
    `dropped ${droppedVideoFrames} of ${totalVideoFrames} frames`,
    `buffered ${ahead.toFixed(1)} s`,
    `behind live ${hls?.latency.toFixed(1) ?? '?'} s`,
    `bandwidth ${((hls?.bandwidthEstimate ?? 0) / 1e6).toFixed(1)} Mbit/s`,
  ].join('\n');
}

/** Shows one kind of report over the picture, or hides it when it is asked for again. */
export function toggleView(asked: View, video: HTMLVideoElement, getEngine: () => Hls | undefined) {
  const draw = () => {
    if (view === 'stats') panel.textContent = getStats(video, getEngine());
    else panel.textContent = (view === 'log' ? lines : ofKind(view!)).slice(-SHOWN).map(toText).join('\n');
  };
  clearInterval(redraw);
  view = view === asked ? undefined : asked;
  panel.textContent = '';
  if (!view) return;
  draw();
  redraw = setInterval(draw, REDRAW_INTERVAL);
}

/** Hands everything to the application, which writes two files. */
export function dump() {
  const time = new Date().toISOString().slice(0, 19).replaceAll(':', '-');
  const dumpLogFileName = `player-${time}.log`;
  const send = (dumpLogMessage: string) =>
    tell({ action: 'web-dumpLog-messages', data: { dumpLogMessage, dumpLogFileName } });
  lines.map(toText).forEach(send);
  send('dumpLogEnd');
  const dumpEventLogMessage = ofKind('event').map(toText).join('\n');
  const data = { dumpEventLogMessage, dumpEventLogFileName: `player-events-${time}.log` };
  tell({ action: 'web-dumpEventLog-messages', data });
}

export function clear() {
  lines = [];
}
