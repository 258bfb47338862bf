import type { Ref } from 'react';
import type { FlatList, GestureResponderEvent, StyleProp, ViewStyle } from 'react-native';
import type { AnimatedStyle, FlatListPropsWithLayout } from 'react-native-reanimated';
import Animated from 'react-native-reanimated';
import { MiniPlayerSpacer } from '@/components/containers/MiniPlayerSpacer';
import { renderScrollComponent } from '@/platform/scroll';
import type { StreamerCardProps, StreamerCardType } from './StreamerCard';
import { STREAMER_CARD_HEIGHT, StreamerCard } from './StreamerCard';
import { useFollowChanges } from './useFollowChanges';

export interface StreamerCardItem {
  idx?: number;
  type: Extract<StreamerCardType, 'ch' | 'strLive'>;
  channelId: string;
  nickname: string;
  channelProfileImg: string;
  /** The number that the row shows: of followers, or of viewers while the channel streams. */
  totalFollowerCount: number;
  /** The category that the row links to. */
  channelMessage?: string | false;
  isStreaming: boolean;
  /** Shown unless this is false. */
  isShowButtonFollow?: boolean;
  isFollow: boolean;
  /** When this record was requested. An answer that is newer than a press on the follow button replaces its outcome. */
  askedAt?: number;
}

interface StreamerCardListProps
  extends Omit<FlatListPropsWithLayout<StreamerCardItem | undefined>, 'data' | 'renderItem' | 'style'>,
    Pick<StreamerCardProps, 'textType' | 'onPress' | 'onCategoryPress'> {
  ref?: Ref<FlatList<StreamerCardItem | undefined>>;
  streamerList?: (StreamerCardItem | undefined)[];
  /** The style of the list's content. */
  style?: StyleProp<ViewStyle>;
  /** A press leaves the follow button as it is. */
  disableFollow?: boolean;
  /** `isFollow` is the state from before the press. When a returned promise is rejected, the row takes it back. */
  onFollow?: (event: GestureResponderEvent, channelId: string, isFollow: boolean, streamerName: string) => unknown;
  animatedContentStyle?: StyleProp<AnimatedStyle<StyleProp<ViewStyle>>>;
}

/** A list that had to measure its rows would lose its place in a browser when rows come and go above it. */
const getItemLayout = (_: unknown, index: number) => ({
  length: STREAMER_CARD_HEIGHT,
  offset: STREAMER_CARD_HEIGHT * index,
  index,
});

export function StreamerCardList({
  streamerList = [],
  style,
  disableFollow = false,
  textType,
  onFollow,
  onPress,
  onCategoryPress,
  animatedContentStyle,
  ...rest
}: StreamerCardListProps) {
  const { isFollowed, press } = useFollowChanges(streamerList);

  const renderRow = (item: StreamerCardItem) => (
    <Animated.View style={animatedContentStyle}>
      <StreamerCard
        type={item.type}
        avatarUri={item.channelProfileImg}
        streamerName={item.nickname}
        value={item.totalFollowerCount}
        isFollow={isFollowed(item)}
        category={item.channelMessage || undefined}
        channelId={item.channelId}
        isStreaming={item.isStreaming}
        isShowButtonFollow={item.isShowButtonFollow}
        textType={textType}
        onPress={onPress}
        onCategoryPress={onCategoryPress}
        onFollow={(event, channelId, isFollow, streamerName) => {
          const send = () => onFollow?.(event, channelId, isFollow, streamerName);
          if (disableFollow) send();
          else press(item, isFollow, send);
        }}
      />
    </Animated.View>
  );

  return (
    <Animated.FlatList
      renderScrollComponent={renderScrollComponent}
      ListFooterComponent={MiniPlayerSpacer}
      windowSize={7}
      {...rest}
      data={streamerList}
      // A channel that goes live moves to the top, and gets a new row there: a list goes along with a row that moves.
      keyExtractor={(item, position) => (item ? `${item.type}-${item.channelId}` : `${position}`)}
      getItemLayout={getItemLayout}
      renderItem={({ item }) => (item ? renderRow(item) : null)}
      contentContainerStyle={style}
      showsVerticalScrollIndicator={false}
      onEndReachedThreshold={0.5}
      scrollEventThrottle={16}
    />
  );
}
