import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useGetSubscribeBadgeList } from '@/api/queries/items';
import { useGetVodCollectChatListQuery } from '@/api/queries/videos';
import { toFailureText } from '@/api/toFailureText';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import type { SheetHandle } from '@/components/sheets/Sheet';
import { SheetList } from '@/components/sheets/SheetList';
import { useSheetSides } from '@/components/sheets/useSheetSides';
import { EmptyBox } from '@/design/EmptyBox';
import { BcChatUserMsg, getChatMessageType, toMessageText } from '@/features/chat/chatMessages';
import { useSubscribeEmoticon } from '@/features/chat/useSubscribeEmoticon';
import { useNextPage } from '@/hooks/lists/useNextPage';
import { useDeviceStyleStore } from '@/stores/useDeviceStyleStore';

interface CollectedChats {
  /** The participant who wrote the messages. */
  nickName: string;
  userChannelId: string;
  /** The channel of the broadcast, by which its subscribers are coloured. */
  channelId: string;
  broadStartDate: string;
}

/** Mounted while the sheet is open. */
function Messages({ nickName, userChannelId, channelId, broadStartDate }: CollectedChats) {
  const { data: subscribeStyleInfo } = useGetSubscribeBadgeList(channelId);
  const { getSubscribeEmoticonUrl } = useSubscribeEmoticon({ channelId });
  const chats = useGetVodCollectChatListQuery({ limit: 20, page: 1, channelId: userChannelId, broadStartDate }, true);
  return (
    <SheetList
      title={nickName}
      rows={chats.data?.pages.flatMap(({ list }) => list)}
      keyOf={({ id }) => id}
      renderRow={({ id, channelId, userNickname, message, subscribeMonth, userLevel }) => (
        <View style={styles.row}>
          <BcChatUserMsg
            type="translation"
            id={id}
            channelId={channelId}
            chatNickname={userNickname}
            chatMessage={toMessageText(message)}
            isSubscribe={subscribeMonth >= 0}
            subscribeMonth={subscribeMonth}
            viewerType={getChatMessageType(userLevel)}
            subscribeStyleInfo={subscribeStyleInfo}
            getSubscribeEmoticonUrl={getSubscribeEmoticonUrl}
          />
        </View>
      )}
      empty={chats.error ? <EmptyBox text={toFailureText(chats.error)} /> : undefined}
      onEndReached={useNextPage(chats)}
      sidePadding={0}
    />
  );
}

/** All that one participant has written in the running broadcast. */
export function BottomSheetChatUserCollectMsg({ ref, ...chats }: CollectedChats & { ref?: Ref<SheetHandle> }) {
  const horizontalMode = useDeviceStyleStore((state) => state.horizontalMode);
  const sides = useSheetSides();
  return (
    <BottomSheet ref={ref} style={sides} snapPoints={[horizontalMode ? '90%' : '55%']}>
      <Messages {...chats} />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ row: { paddingTop: 4 } });
