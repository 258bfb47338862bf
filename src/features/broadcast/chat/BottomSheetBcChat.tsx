import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { useGetSubscribeBadgeList } from '@/api/queries/items';
import { FixedThemeContext, useTheme } from '@/design/useTheme';
import { BcChatList } from '@/features/chat/chatPanel';
import { useSubscribeEmoticon } from '@/features/chat/useSubscribeEmoticon';
import { useDeviceStyleStore } from '@/stores/useDeviceStyleStore';
import { useUserStore } from '@/stores/useUserStore';
import { useBroadcastStore } from '../state/useBroadcastStore';
import { useBroadcastChatting } from './useBroadcastChatting';
import type { ChatPanelHandle, ChatPanelPlace } from './useChatPanelPlace';
import { useChatPanelPlace } from './useChatPanelPlace';

interface Props extends ChatPanelPlace {
  ref?: Ref<ChatPanelHandle>;
  /** Its bottom padding keeps the messages above what lies over the panel. */
  style?: StyleProp<ViewStyle>;
}

/** The streamer's chat, over the lower part of the camera's picture. Its handle moves it up and down. */
export function BottomSheetBcChat({ ref, style, ...place }: Props) {
  const { theme } = useTheme();
  const horizontalMode = useDeviceStyleStore((state) => state.horizontalMode);
  const channelId = useUserStore(({ channel }) => channel?.channelId ?? '');
  const isChatTranslation = useBroadcastStore(({ chatSetting }) => chatSetting.chatTranslationStatus);
  const { data: subscribeStyleInfo } = useGetSubscribeBadgeList(channelId);
  const { getSubscribeEmoticonUrl } = useSubscribeEmoticon({ channelId });
  const chatting = useBroadcastChatting();
  const { drag, placeStyle, listStyle } = useChatPanelPlace(ref, place);
  return (
    <>
      <Animated.View
        style={[styles.panel, { backgroundColor: theme['grey/alpha/highDarkAlpha40'] }, style, placeStyle]}
      >
        <GestureDetector gesture={drag}>
          <View testID="chat-handle" style={styles.handle}>
            <View style={[styles.bar, { backgroundColor: theme['grey/alpha/lightAlpha60'] }]} />
          </View>
        </GestureDetector>
        <Animated.View style={[styles.list, horizontalMode && styles.narrow, listStyle]}>
          <FixedThemeContext value="dark">
            <BcChatList
              handleChatUserProfileModal={chatting.handleChatUserProfileModal}
              isChatTranslation={isChatTranslation}
              subscribeStyleInfo={subscribeStyleInfo}
              getSubscribeEmoticonUrl={getSubscribeEmoticonUrl}
            />
          </FixedThemeContext>
        </Animated.View>
      </Animated.View>
      {chatting.renderBottomModalChatParticipantProfile()}
      {chatting.renderBottomSheetChatUserCollectMsg()}
      {chatting.renderBroadcastChatAlert()}
    </>
  );
}

const styles = StyleSheet.create({
  panel: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  handle: { alignItems: 'center', paddingVertical: 10 },
  bar: { width: 36, height: 4, borderRadius: 2 },
  list: { flex: 1 },
  narrow: { paddingHorizontal: 52 },
});
