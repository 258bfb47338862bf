import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ButtonChannel } from '@/components/player/ButtonChannel';
import { ButtonLike } from '@/components/player/ButtonLike';
import { ChatChannelName } from '@/components/player/ChatChannelName';
import type { InputClipTimeHandle } from '@/components/player/InputClipTime';
import { InputClipTime } from '@/components/player/InputClipTime';
import { LockButtonCircle } from '@/components/player/LockButtonCircle';
import { MenuPopupChatButton } from '@/components/player/MenuPopupChatButton';
import { PlayerAlert } from '@/components/player/PlayerAlert';
import { PlayerChannelBox } from '@/components/player/PlayerChannelBox';
import { PlayerStateIcon } from '@/components/player/PlayerStateIcon';
import { RankItem } from '@/components/player/RankItem';
import { RankListItem } from '@/components/player/RankListItem';
import { VodChatUserMsg } from '@/components/player/VodChatUserMsg';
import type { SheetHandle } from '@/components/sheets/Sheet';
import { Button } from '@/design/buttons/Button';
import { Row } from '@/design/Row';
import { BottomSheetLiveSponsorRanking } from '@/features/live/sheets/BottomSheetLiveSponsorRanking';

const press = () => undefined;

const names = ['Tom', 'Mia_AfterDark', 'Somebody with a long name', 'Finn_Outside', 'Gil_Cartridge'];
const sponsors = names.map((name, place) => ({ id: place * 2, name, amount: 90_000 / (place + 1) }));

const message = { id: 1, channelId: 'bob', chatNickname: 'Bob', handleChatUserProfileModal: press };

/** What the players and the views around them are made of. */
export default function PlayerPieces() {
  const time = useRef<InputClipTimeHandle>(null);
  const ranking = useRef<SheetHandle>(null);
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <BottomSheetLiveSponsorRanking ref={ranking} monthlyRankingList={sponsors} />
      <Button size="32" text="Sponsors" onPress={() => ranking.current?.present()} />
      <Row gap={8} alignItems="center">
        <ButtonLike count={1200} onPress={press} />
        <ButtonLike isLike count={12} onPress={press} />
        <ChatChannelName channelName="Mia_AfterDark" onPress={press} />
        <MenuPopupChatButton onPress={press} />
        <MenuPopupChatButton type="pin-message" onPress={press} />
      </Row>
      <Row gap={8} alignItems="center" style={styles.picture}>
        <LockButtonCircle onPress={press} />
        <LockButtonCircle type="full" onPress={press} />
        <PlayerStateIcon isPlay onClickPlayerState={press} />
        <PlayerStateIcon type="vod" isPlay onClickPlayerState={press} />
        <PlayerStateIcon isFullScreen onClickPlayerState={press} />
      </Row>
      <View style={styles.picture}>
        <PlayerChannelBox nickname="Mia" followersCount={1500} onClickFollow={press} onClickSubscribe={press} />
      </View>
      <View style={styles.picture}>
        <PlayerChannelBox nickname="Mia" isFollow isViewChat onClickFollow={press} onClickSubscribe={press} />
      </View>
      <ButtonChannel onClickFollow={press} onClickSubscribe={press} isSubscribed />
      <ButtonChannel isFollow onClickFollow={press} />
      <Row gap={8}>
        {[1, 2, 3].map((place) => (
          <RankItem key={place} rankType="weekly" rankingNumber={place} nickName={`Sponsor ${place} of the week`} />
        ))}
      </Row>
      <RankListItem rankingNumber={1} nickName="Ann" score={123456} />
      <RankListItem type="top4-10" rankingNumber={4} nickName={names.join(' and ')} score={12} />
      <View style={styles.alert}>
        <PlayerAlert
          title="This content is intended for certain viewers."
          subTitle="This content may not be appropriate for you to watch."
          leftButtonText="Go back"
          rightButtonText="Start watching"
        />
      </View>
      <Row gap={8}>
        <InputClipTime ref={time} onFocus={() => time.current?.onSetNativePropsInput('00 : 12 . 50')} />
        <InputClipTime text="00 : 30 . 00" editable={false} />
      </Row>
      <View>
        <VodChatUserMsg {...message} userLevel={1} chatMessage="Welcome back to the show, make yourselves at home!" />
        <VodChatUserMsg {...message} userLevel={2} chatMessage="Be kind." />
        <VodChatUserMsg {...message} chatMessage="First time here, and I like it so far. What did I miss before?" />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { gap: 12, padding: 12 },
  picture: { padding: 12, backgroundColor: '#41505c' },
  alert: { height: 225 },
});
