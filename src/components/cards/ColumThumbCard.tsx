import { memo } from 'react';
import type { ThumbCardFrameProps } from './ThumbCard';
import { ThumbCard } from './ThumbCard';

type ColumThumbCardProps = Omit<ThumbCardFrameProps, 'section'>;

export const ColumThumbCard = memo(function ColumThumbCard(props: ColumThumbCardProps) {
  return <ThumbCard {...props} section="column" />;
});
