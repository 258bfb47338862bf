import { useInsets } from '@/stores/useDeviceStyleStore';

/** The style of a sheet as wide as the window. While a phone lies on its side, its cut-out would cover the content. */
export function useSheetSides() {
  const { left, right } = useInsets();
  return { paddingLeft: left, paddingRight: right };
}
