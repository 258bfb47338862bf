import { Picture } from '@/platform/image';
import type { PictureProps } from '@/platform/image/types';

export const EmptyImageBox = (props: PictureProps) => <Picture {...props} />;
