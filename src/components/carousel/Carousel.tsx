import { useState } from 'react';
import { View } from 'react-native';
import type { TopThumbnailItem } from '@/api/records/browse';
import { windowSize } from '@/platform/window';
import { useDeviceStyleStore } from '@/stores/useDeviceStyleStore';
import { CarouselItem } from './CarouselItem';
import { LoopingRow } from './LoopingRow';

const windowWidth = windowSize.get().width;

interface CarouselProps {
  carouselData: TopThumbnailItem[];
}

/** An endless row of large cards, of which the one in the centre may play. */
export function Carousel({ carouselData }: CarouselProps) {
  const isNarrow = useDeviceStyleStore(({ screenMode }) => screenMode === 'm2');
  const itemWidth = (isNarrow ? 0.85 : 0.8) * windowWidth;
  const [currentIndex, setCurrentIndex] = useState(0);
  return (
    <View>
      <LoopingRow
        data={carouselData}
        pageWidth={Math.round(itemWidth + 8)}
        inset={(windowWidth - itemWidth) / 2}
        onRest={setCurrentIndex}
        style={{ width: Math.round(windowWidth + 8) }}
        renderPage={(item, index, position) => (
          <CarouselItem
            screenWidth={itemWidth / (isNarrow ? 0.85 : 0.62)}
            isAspectRatio
            idx={item.idx}
            tagType={item.type}
            channelId={item.channelId}
            thumbnailUrl={item.thumbnailUrl}
            previewURL={item.previewURL}
            profileUrl={item.profileUrl}
            thumbTitle={item.title}
            nickname={item.nickname}
            viewer={`${item.viewer}`}
            time={item.totalVideoDuration}
            animationValue={position}
            showInfoPlayer={index === currentIndex}
            index={index}
            currentIndex={currentIndex}
            dataLength={carouselData.length}
          />
        )}
      />
    </View>
  );
}
