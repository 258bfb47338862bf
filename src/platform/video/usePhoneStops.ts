import { useEventListener } from 'expo';
import type { VideoPlayer } from 'expo-video';
import type { RefObject } from 'react';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { appState } from '../appState';
import type { VideoProps } from './types';

/** A player also stands still for a moment when it gets another speed, and before it tells of its end. */
const STOP_TIME = 500;

/**
 * Phones stop players for a call, for another application's sound or for pulled headphones, and start none of them again.
 * What was stopped behind another application goes on at the return; any other stop is told. Returns what has to hear
 * when the system's small window begins and ends.
 */
export function usePhoneStops(
  player: VideoPlayer,
  isSeeking: RefObject<boolean>,
  { paused = false, allowsPictureInPicture = false, onInterruption }: VideoProps,
) {
  const hasEnded = useRef(false);
  const isInWindow = useRef(false);

  const tellStop = () => {
    const isStopped = !player.playing && player.status === 'readyToPlay';
    if (isStopped && !paused && !isSeeking.current && !hasEnded.current) onInterruption?.();
  };
  const checkStop = useEffectEvent(tellStop);
  const [stopped, setStopped] = useState<VideoPlayer>();
  useEffect(() => {
    if (stopped !== player) return;
    const timer = setTimeout(() => checkStop(), STOP_TIME);
    return () => clearTimeout(timer);
  }, [stopped, player]);

  useEventListener(player, 'playingChange', ({ isPlaying }) => {
    if (isPlaying) hasEnded.current = false;
    setStopped(!isPlaying && !paused && appState.get() === 'active' ? player : undefined);
  });
  useEventListener(player, 'playToEnd', () => {
    hasEnded.current = true;
  });

  const goOn = useEffectEvent(() => {
    if (!paused && !isInWindow.current) player.play();
  });
  useEffect(
    () =>
      appState.addListener((state) => {
        setStopped(undefined);
        if (state === 'active') goOn();
      }),
    [],
  );

  return (isBeginning: boolean) => {
    // Android tells it to every player. Those outside the window only wait for the return.
    if (!allowsPictureInPicture) return;
    isInWindow.current = isBeginning;
    // The small window has a pause button of its own.
    if (!isBeginning) tellStop();
  };
}
