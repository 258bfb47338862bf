import { useEffect, useEffectEvent, useState } from 'react';
import { useStore } from 'zustand';
import { createStore } from 'zustand/vanilla';
import { onPress, onRelease } from '../browser/mouseButton';
import type { UseMouseGestures, UseWhenReleased } from './types';

/** A press that moves so many pixels is a drag. */
const DRAG_DISTANCE = 10;

/** Wheel units for each step of the exponent: a trackpad's pinch then follows the fingers. */
const WHEEL_STEP = 100;

export const useMouseGestures: UseMouseGestures = (area, onPinch) => {
  const isPinched = onPinch !== undefined;
  const pinch = useEffectEvent((factor: number) => onPinch?.(factor));

  useEffect(() => {
    const element = area.current as HTMLElement | null;
    if (!element) return undefined;
    let start = { x: 0, y: 0 };
    const removals = new AbortController();
    const options = { capture: true, signal: removals.signal };

    element.addEventListener('pointerdown', ({ clientX: x, clientY: y }) => void (start = { x, y }), options);
    element.addEventListener(
      'click',
      (event) => {
        // A click made by a key or a script belongs to no press of the mouse, so it can't end a drag.
        const isPointer = event.detail > 0;
        const way = Math.hypot(event.clientX - start.x, event.clientY - start.y);
        if (isPointer && way >= DRAG_DISTANCE) event.stopPropagation();
      },
      options,
    );
    if (!isPinched) return () => removals.abort();
    element.addEventListener(
      'wheel',
      (event) => {
        if (!event.ctrlKey) return;
        event.preventDefault();
        pinch(Math.exp(-event.deltaY / WHEEL_STEP));
      },
      { ...options, passive: false },
    );
    return () => removals.abort();
  }, [area, isPinched]);
};

const button = createStore(() => ({ isDown: false }));

/** Waits for the click, which comes right after the button goes up, in the same turn. */
const release = () => setTimeout(() => button.setState({ isDown: false }));

onPress(() => button.setState({ isDown: true }));
onRelease(release);
window.addEventListener('dragend', release, true);

export const useWhenReleased: UseWhenReleased = (value) => {
  const { isDown } = useStore(button);
  const [kept, setKept] = useState({ value });
  if (!isDown && kept.value !== value) setKept({ value });
  return isDown ? kept.value : value;
};
