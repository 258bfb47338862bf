import { useMemo, useRef } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { BroadcastModule } from '@/native/BroadcastModule';

const LARGEST = 5;

const limit = (zoom: number) => Math.min(Math.max(zoom, 1), LARGEST);

/** Zooms the camera by pinches, each of which goes on from where the last one ended. */
export function useCameraZoom() {
  const base = useRef(1);

  return useMemo(() => {
    const zoomTo = (scale: number) => {
      const zoom = limit(base.current * scale);
      BroadcastModule?.setZoom?.(zoom);
      return zoom;
    };
    const keep = (scale: number) => void (base.current = zoomTo(scale));
    const pinch = Gesture.Pinch()
      .runOnJS(true)
      .onUpdate(({ scale }) => void zoomTo(scale))
      .onEnd(({ scale }) => keep(scale));
    return { pinch, zoomBy: keep };
  }, []);
}
