import type { ReactNode } from 'react';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { signIn } from '@/api/testSignIn';
import { restoreLocale } from '@/app/restoreLocale';
import type { BottomLayerHandle } from '@/components/layers/BottomLayer';
import type { SheetHandle } from '@/components/sheets/Sheet';
import { Text } from '@/design/Text';
import { Toast } from '@/design/toast/Toast';
import { BottomSheetBcChat } from '@/features/broadcast/chat/BottomSheetBcChat';
import { BottomSheetBcChatAddMenu } from '@/features/broadcast/chat/BottomSheetBcChatAddMenu';
import { BottomSheetBcParticipantList } from '@/features/broadcast/chat/BottomSheetBcParticipantList';
import { BottomSheetBcNewsFeed } from '@/features/broadcast/feed/BottomSheetBcNewsFeed';
import { BottomSheetSponsorRanking } from '@/features/broadcast/feed/BottomSheetSponsorRanking';
import { BottomSheetBackgroundFilter } from '@/features/broadcast/settings/BottomSheetBackgroundFilter';
import { BottomLayerBroadcastCameraSetting } from '@/features/broadcast/settings/BottomLayerBroadcastCameraSetting';
import { BottomLayerEntrySetting } from '@/features/broadcast/settings/BottomLayerEntrySetting';
import { BottomSheetBcEditInfo } from '@/features/broadcast/settings/BottomSheetBcEditInfo';
import { useBroadcastStore } from '@/features/broadcast/state/useBroadcastStore';
import { useChatVisit } from '@/features/chat/useChatVisit';
import { useSdkStore } from '@/features/chat/useSdkStore';

const sponsors = Array.from({ length: 12 }, (_, place) => ({ id: place + 1, name: `Sponsor ${place + 1}`, amount: 900 }));
const nothing = () => undefined;

const Opener = ({ children, onPress }: { children: ReactNode; onPress: () => void }) => (
  <Text color="label/labelPrimary" onPress={onPress}>
    {children}
  </Text>
);

function Studio() {
  useChatVisit({ channelId: 'ann' });
  const participants = useSdkStore((state) => state.participantList);
  const cameraSetting = useBroadcastStore((state) => state.cameraSetting);
  const newsfeed = useRef<SheetHandle>(null);
  const ranking = useRef<SheetHandle>(null);
  const participantList = useRef<SheetHandle>(null);
  const addMenu = useRef<SheetHandle>(null);
  const info = useRef<SheetHandle>(null);
  const filters = useRef<SheetHandle>(null);
  const [filter, setFilter] = useState(0);
  const settings = useRef<BottomLayerHandle>(null);
  const startBroadcast = useBroadcastStore((state) => state.startBroadcast);
  const broadcastInfo = useBroadcastStore((state) => state.broadcastInfo);
  const camera = useRef<BottomLayerHandle>(null);
  return (
    <View style={styles.page}>
      <Opener onPress={() => newsfeed.current?.present()}>Open the news</Opener>
      <Opener onPress={() => ranking.current?.present()}>Open the ranking</Opener>
      <Opener onPress={() => addMenu.current?.present()}>Open the menu</Opener>
      <Opener onPress={() => filters.current?.present()}>Open the filters</Opener>
      <Opener onPress={() => info.current?.present()}>Open the information</Opener>
      <Opener onPress={() => settings.current?.expand()}>Open the settings</Opener>
      <Opener onPress={() => useBroadcastStore.getState().setStartBroadcast(true)}>Go live</Opener>
      <Opener onPress={() => camera.current?.expand()}>Open the camera settings</Opener>
      <Opener
        onPress={() => {
          useSdkStore.getState().sdk?.channel.getViewers();
          participantList.current?.present();
        }}
      >
        Open the participants
      </Opener>
      <BottomSheetBcChat snapPoints={[690, 320]} initIndex={1} isEmoticonKeyboard={false} style={styles.chat} />
      <BottomSheetBcNewsFeed ref={newsfeed} />
      <BottomSheetSponsorRanking ref={ranking} weeklyRankingList={sponsors} />
      <BottomSheetBcChatAddMenu
        ref={addMenu}
        nickName="Ann"
        isGemActive
        onClickSponsorRanking={nothing}
        onClickNotice={nothing}
        onClickMsgPin={nothing}
      />
      <BottomSheetBcParticipantList
        ref={participantList}
        streamerListData={participants.streamer}
        managerListData={participants.manager}
        vipListData={participants.vip}
        activeViewrListData={participants.active}
      />
      <BottomSheetBcEditInfo ref={info} onBackClick={() => info.current?.close()} />
      <BottomSheetBackgroundFilter ref={filters} value={filter} onChangeValue={setFilter} />
      <BottomLayerEntrySetting
        ref={settings}
        live={startBroadcast}
        broadcastInfo={broadcastInfo}
        infoCard={<Text color="label/labelPrimary">{broadcastInfo.title}</Text>}
      />
      <BottomLayerBroadcastCameraSetting
        ref={camera}
        cameraSetting={cameraSetting}
        onChangeCameraSide={nothing}
        onChangeMic={nothing}
        onChangeCameraView={nothing}
        onChangeUseFlash={nothing}
        onChangeUseInversionView={nothing}
      />
    </View>
  );
}

/** What lies around the picture in ann's studio, while she is on the air. */
export default function StudioSheets() {
  const [isIn, setIsIn] = useState(false);
  useEffect(() => {
    void Promise.all([restoreLocale(), signIn('ann')]).then(() => setIsIn(true));
  }, []);
  return (
    <>
      {isIn && <Studio />}
      <Toast />
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, gap: 8, paddingTop: 24, paddingHorizontal: 16, backgroundColor: '#456' },
  chat: { paddingBottom: 88 },
});
