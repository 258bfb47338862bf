import { useState } from 'react';
import type { TopThumbnailItem } from '@/api/records/browse';
import type { CarouselItemProps } from './CarouselItem';
import { CarouselItem } from './CarouselItem';
import type { LoopingRowProps } from './LoopingRow';
import { LoopingRow } from './LoopingRow';

interface CardRingProps
  extends Pick<LoopingRowProps<TopThumbnailItem>, 'pageWidth' | 'inset'>,
    Pick<
      CarouselItemProps,
      'screenWidth' | 'showInfoPlayer' | 'playCarousel' | 'refreshing' | 'onPress' | 'onProfilePress' | 'style'
    > {
  carouselData: TopThumbnailItem[];
}

/** Large cards in an endless row. Unless `showInfoPlayer` is given, previews may start on the card at rest alone. */
export function CardRing({ carouselData, pageWidth, inset, showInfoPlayer, ...shared }: CardRingProps) {
  const [currentIndex, setCurrentIndex] = useState(0);
  return (
    <LoopingRow
      data={carouselData}
      pageWidth={pageWidth}
      startIndex={currentIndex}
      inset={inset}
      onRest={setCurrentIndex}
      renderPage={(item, index, position) => (
        <CarouselItem
          {...shared}
          key={`${item.channelId}-${item.title}-${index}`}
          isAspectRatio
          idx={item.idx}
          tagType={item.type}
          channelId={item.channelId}
          thumbnailUrl={item.thumbnailUrl}
          previewURL={item.previewURL}
          profileUrl={item.profileUrl}
          thumbTitle={item.title}
          nickname={item.nickname}
          viewer={item.viewer}
          time={item.totalVideoDuration}
          showInfoPlayer={showInfoPlayer ?? index === currentIndex}
          animationValue={position}
          index={index}
          currentIndex={currentIndex}
          dataLength={carouselData.length}
        />
      )}
    />
  );
}
