import type { ThumbLabelProps, ThumbLabelType } from '@/design/ThumbLabel';
import { ThumbLabel } from '@/design/ThumbLabel';

/** What a card shows: the server's three kinds, and "recent" for a channel's latest video. */
export type ThumbTagType = 'live' | 'replay' | 'clip' | 'recent';

const others: ThumbLabelType[] = ['replay', 'clip', 'recent'];

interface KindLabelProps extends Pick<ThumbLabelProps, 'style'> {
  tagType: ThumbTagType;
}

/** A kind that this version doesn't know yet counts as live. */
export const KindLabel = ({ tagType, style }: KindLabelProps) => (
  <ThumbLabel type={others.includes(tagType) ? tagType : 'live'} style={style} />
);
