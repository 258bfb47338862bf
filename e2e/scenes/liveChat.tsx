import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { signIn } from '@/api/testSignIn';
import type { ReportSheetHandle } from '@/components/sheets/BottomSheetVideoReport';
import { Text } from '@/design/Text';
import { Toast } from '@/design/toast/Toast';
import { ChatEmoticonInput, useEmoticonInputLive } from '@/features/chat/chatInput';
import { useChatVisit } from '@/features/chat/useChatVisit';
import { ChatContents } from '@/features/live/components/ChatContents';
import { useLiveChat } from '@/features/live/hooks/useLiveChat';
import { useLiveInfoRecord } from '@/features/live/hooks/useLiveInfoRecord';
import { BottomSheetLiveReport } from '@/features/live/sheets/BottomSheetLiveReport';
import { useLiveInfoStore } from '@/stores/useLiveInfoStore';
import { useLiveVisibleStore } from '@/stores/useLiveVisibleStore';

const sponsors = [
  { id: 2, name: 'Tom' },
  { id: 5, name: 'Somebody with a long name' },
];

async function enter(member: string | null) {
  if (member) await signIn(member);
  useLiveInfoStore.getState().updateLiveInfo('channelId', 'ann');
  useLiveVisibleStore.getState().setIsLiveVisible(true);
}

function Chat() {
  const chat = useLiveChat();
  const report = useRef<ReportSheetHandle>(null);
  useLiveInfoRecord();
  const { onChatSubmit } = useChatVisit({ channelId: 'ann' });
  const input = useEmoticonInputLive({ channelId: 'ann' });
  return (
    <View style={styles.page}>
      <Text color="label/labelPrimary" onPress={chat.handleChatFreezing}>
        Freeze or thaw
      </Text>
      <Text color="label/labelPrimary" onPress={() => report.current?.present()}>
        Report the stream
      </Text>
      <ChatContents
        channelId="ann"
        isGemActive
        isWeeklyRank
        sponsorRankingList={sponsors}
        onChatTouch={() => undefined}
        onClickUserChatList={chat.handleBottomSheetLiveChatUserProfile}
      >
        <ChatEmoticonInput
          placeholder={chat.inputStatusType}
          inputStatusType={chat.inputStatusType}
          isGemButton
          isGemActive
          inputRef={input.textAreaRef}
          onChange={input.onChangeEmoticon}
          onChatSubmit={() => input.submitText(onChatSubmit)}
          onPress={chat.handleClickChatInput}
          onClickMoreButton={chat.handleBottomSheetLiveChatSetting}
        />
      </ChatContents>
      {chat.renderChatSheets()}
      <BottomSheetLiveReport ref={report} />
    </View>
  );
}

/** The chat of ann's stream, whose input names its status. `&as=tom` signs tom in. */
export default function LiveChat() {
  const [isIn, setIsIn] = useState(false);
  useEffect(() => void enter(new URLSearchParams(window.location.search).get('as')).then(() => setIsIn(true)), []);
  return (
    <>
      {isIn && <Chat />}
      <Toast />
    </>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, paddingTop: 24 } });
