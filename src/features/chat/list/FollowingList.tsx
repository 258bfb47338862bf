import type { FlashListRef } from '@shopify/flash-list';
import { FlashList } from '@shopify/flash-list';
import { useImperativeHandle, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import type { FollowingListProps, ListItem } from './FollowingList.types';
import { isAtEnd } from './isAtEnd';

const getDistance = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
  nativeEvent.contentSize.height - nativeEvent.layoutMeasurement.height - nativeEvent.contentOffset.y;

/** A list that follows its end. */
export function FollowingList<Item extends ListItem>({
  ref,
  items,
  renderItem,
  isFollowing,
  onFollow,
}: FollowingListProps<Item>) {
  const list = useRef<FlashListRef<Item>>(null);
  const scrollToEnd = () => void list.current?.getNativeScrollRef()?.scrollToEnd({ animated: false });
  useImperativeHandle(ref, () => ({ scrollToEnd }), []);

  const height = useRef(0);
  const contentHeight = useRef(Infinity);
  const settle = () => {
    if (isFollowing) scrollToEnd();
    // Rows that all fit can't be scrolled: nothing else would tell that the end is in view again.
    else if (isAtEnd(contentHeight.current - height.current)) onFollow(true);
  };

  return (
    <FlashList
      ref={list}
      data={items}
      renderItem={({ item }) => renderItem(item)}
      keyExtractor={({ key }) => `${key}`}
      getItemType={({ type }) => type}
      // While the list follows its end, its own corrections of the position would look like a reader who scrolls up.
      maintainVisibleContentPosition={{ disabled: isFollowing }}
      onScroll={(event) => onFollow(isAtEnd(getDistance(event)))}
      onContentSizeChange={(_, newHeight) => {
        contentHeight.current = newHeight;
        settle();
      }}
      // What opens beside the list takes room from it, and would cover its end.
      onLayout={({ nativeEvent }) => {
        height.current = nativeEvent.layout.height;
        settle();
      }}
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
    />
  );
}
