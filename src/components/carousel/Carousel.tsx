import { View } from 'react-native';
import type { TopThumbnailItem } from '@/api/records/browse';
import { windowSize } from '@/platform/window';
import { useIsWide } from '@/stores/useDeviceStyleStore';
import { CardRing } from './CardRing';

const windowWidth = windowSize.get().width;

interface CarouselProps {
  carouselData: TopThumbnailItem[];
}

/** An endless row of large cards, of which the one at rest plays. */
export function Carousel({ carouselData }: CarouselProps) {
  const isWide = useIsWide();
  const itemWidth = (isWide ? 0.8 : 0.85) * windowWidth;
  return (
    <View style={{ width: Math.round(windowWidth + 8) }}>
      <CardRing
        carouselData={carouselData}
        pageWidth={Math.round(itemWidth + 8)}
        inset={(windowWidth - itemWidth) / 2}
        screenWidth={itemWidth / (isWide ? 0.62 : 0.85)}
      />
    </View>
  );
}
