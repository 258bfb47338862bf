import type { ComponentProps, Ref, SyntheticEvent } from 'react';
import { useEffect, useEffectEvent, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewProps } from 'react-native';
import { ScrollView } from 'react-native';
import { MOUSE_DRAG } from '../browser/mouseDrag';
import { followFocus } from './followFocus';
import { pullRow } from './pullRow';
import { turnPages } from './turnPages';

/** A wheel doesn't tell when it is let go: it is when nothing came for so many milliseconds. */
const WHEEL_PAUSE = 150;

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

interface HandScrollViewProps extends ScrollViewProps {
  ref?: Ref<HTMLElement>;
}

/**
 * In a page the toolkit's scroll view doesn't tell when a hand takes and leaves it, starts at the top, and doesn't
 * snap; nor can a mouse pull a row. What is typed in it would go out of sight when the keyboard makes it lower.
 */
export function HandScrollView({ ref, onScrollBeginDrag, onScrollEndDrag, ...rest }: HandScrollViewProps) {
  const { horizontal, snapToInterval, contentOffset, automaticallyAdjustKeyboardInsets, onMomentumScrollEnd } = rest;
  const isStill = rest.scrollEnabled === false;
  const element = useRef<HTMLElement>(null);
  useImperativeHandle(ref, () => element.current!);

  const start = useEffectEvent(() => {
    if (contentOffset) Object.assign(element.current!, { scrollLeft: contentOffset.x, scrollTop: contentOffset.y });
  });
  useLayoutEffect(() => {
    const view = element.current!;
    // While another screen covers the view it has no size, and can't scroll to where it starts.
    const observer = new ResizeObserver(() => {
      if (!view.clientWidth) return;
      observer.disconnect();
      start();
    });
    observer.observe(view);
    return () => observer.disconnect();
  }, []);

  // On a view that doesn't scroll the toolkit lets a finger do nothing, not even scroll the page in which that stands.
  useLayoutEffect(() => {
    if (isStill && !horizontal) element.current!.style.touchAction = 'auto';
  }, [isStill, horizontal]);

  useEffect(
    () => (automaticallyAdjustKeyboardInsets ? followFocus(element.current!) : undefined),
    [automaticallyAdjustKeyboardInsets],
  );

  const release = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(release.current), []);
  const hold = (source: SyntheticEvent) => {
    const event = source as unknown as ScrollEvent;
    // Pages that the row stands in would be swiped too.
    if (horizontal) source.nativeEvent.stopPropagation();
    if (!release.current) onScrollBeginDrag?.(event);
    clearTimeout(release.current);
    release.current = setTimeout(() => {
      release.current = undefined;
      onScrollEndDrag?.(event);
    }, WHEEL_PAUSE);
  };

  const onMouseDrag = useEffectEvent((nativeEvent: Event) => hold({ nativeEvent } as unknown as SyntheticEvent));
  useEffect(() => {
    const view = element.current!;
    const take = (event: Event) => onMouseDrag(event);
    view.addEventListener(MOUSE_DRAG, take);
    return () => view.removeEventListener(MOUSE_DRAG, take);
  }, []);

  const onRest = useEffectEvent(() => {
    const { scrollLeft: x, scrollTop: y } = element.current!;
    onMomentumScrollEnd?.({ nativeEvent: { contentOffset: { x, y } } } as ScrollEvent);
  });
  useEffect(() => {
    if (!horizontal) return undefined;
    // A trackpad's swipe past the end of the row would go back a page. A finger's would do so only because of this rule,
    // which keeps the one for the whole page from being asked.
    if (matchMedia('(pointer: fine)').matches) element.current!.style.overscrollBehaviorX = 'contain';
    return snapToInterval ? turnPages(element.current!, snapToInterval, () => onRest()) : pullRow(element.current!);
  }, [horizontal, snapToInterval]);

  const pageProps = { ref: element, onWheel: hold, onTouchMove: hold } as unknown as ComponentProps<typeof ScrollView>;
  return <ScrollView {...rest} {...pageProps} />;
}
