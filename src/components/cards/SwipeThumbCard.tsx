import type { ThumbCardProps } from './ThumbCard';
import { ThumbCard } from './ThumbCard';

export const SwipeThumbCard = (props: ThumbCardProps) => <ThumbCard {...props} section="swipe" />;
