import type { ThumbCardItem } from '@/api/records/browse';
import { splitProps } from '@/design/splitProps';
import type { SharedCardProps, ThumbCardProps } from './ThumbCard';

/** What every list of cards takes, beside the properties of the list that it is made of. */
export interface ThumbCardListProps extends SharedCardProps {
  thumbCardList?: (ThumbCardItem | undefined)[];
  /** Shows only the first ones; 0 sets no limit. */
  maxItemLength?: number;
  /** Channels that the viewer doesn't want to see. */
  notInterestedChannels?: string[];
  /** The list's own part of its cards' keys, by which one of them is chosen to play its preview. */
  keyUniquePreview?: string;
}

export const getShownItems = <Item>(items: Item[] = [], maxItemLength = 0): Item[] =>
  maxItemLength ? items.slice(0, maxItemLength) : items;

/** The same item may stand in a list twice. */
export const getItemKey = (list: string, item: ThumbCardItem | undefined, position: number): string =>
  item?.idx ? `${list}${item.title}-${item.idx}-${position}` : `${list}${position}`;

const shared: Record<keyof SharedCardProps, true> = {
  infoType: true,
  numberOfLinesTitle: true,
  itemPlay: true,
  isOnScroll: true,
  refreshing: true,
  onPress: true,
  onUndoPress: true,
  onSettingPress: true,
  onProfilePress: true,
  onMorePress: true,
  onTagPress: true,
  onLanguageTagPress: true,
  onCategoryPress: true,
  onNicknamePress: true,
  onTitlePress: true,
};

/** Divides the props of a list into those that each card gets as they are, and those that the list itself takes. */
export const splitCardProps = <Props extends SharedCardProps>(props: Props) =>
  splitProps<SharedCardProps, Omit<Props, keyof SharedCardProps>>(props, (name) => name in shared);

export function toCardProps(
  item: ThumbCardItem,
  position: number,
  { notInterestedChannels = [], keyUniquePreview = '' }: ThumbCardListProps,
): ThumbCardProps {
  const { idx, type, channelId, thumbnailUrl, viewer, profileUrl, nickname, categoryInfo, tagInfo, createDate } = item;
  return {
    idx,
    type,
    channelId,
    thumbnailUrl,
    viewer,
    profileUrl,
    nickname,
    categoryInfo,
    tagInfo,
    createDate,
    previewUrl: item.previewURL || item.previewUrl,
    time: item.totalVideoDuration,
    thumbTitle: item.title,
    isBlock: notInterestedChannels.includes(channelId),
    keyUniquePreview: `${position}${keyUniquePreview}`,
  };
}
