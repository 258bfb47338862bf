import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { useContext } from 'react';
import { View } from 'react-native';
import { useInsets } from '@/stores/useDeviceStyleStore';
import { useMiniPlayerStore } from '@/stores/useMiniPlayerStore';

interface MiniPlayerSpacerProps {
  /** What stands between it and the window's lower edge, if that isn't the tab bar or the phone's own area. */
  below?: number;
}

/** Ends what scrolls on a page: its last row can then be scrolled above the mini player. */
export function MiniPlayerSpacer({ below }: MiniPlayerSpacerProps) {
  const reach = useMiniPlayerStore((state) => state.reach);
  const { bottom } = useInsets();
  const tabBarHeight = useContext(BottomTabBarHeightContext);
  const height = reach - (below ?? tabBarHeight ?? bottom);
  return height > 0 && <View style={{ height }} />;
}
