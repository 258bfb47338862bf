import { Icon } from '@/design/Icon';
import { IcoBrandLogo, IcoBrandLogoLight } from '@/design/icons';
import { useThemeStore } from '@/stores/useThemeStore';

interface BrandLogoProps {
  width?: number;
  height?: number;
}

/** The mark in the colours of the theme. */
export function BrandLogo({ width = 80, height = 27 }: BrandLogoProps) {
  const themeType = useThemeStore((state) => state.themeType);
  return <Icon icon={themeType === 'dark' ? IcoBrandLogo : IcoBrandLogoLight} width={width} height={height} />;
}
