import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { IcoAnnouncement, IcoPlusPin, IcoRanking, IcoWeeklyRank1, IcoWeeklyRank4 } from '@/design/icons';
import { Row } from '@/design/Row';
import { ButtonBcChatAddMenu } from '@/features/broadcast/chat/ButtonBcChatAddMenu';
import { ChatParticipantProfile } from '@/features/broadcast/chat/ChatParticipantProfile';
import { BcStartNumberFrame } from '@/features/broadcast/components/BcStartNumberFrame';
import { ChipBcParticipant } from '@/features/broadcast/components/ChipBcParticipant';
import { ChipBcTime } from '@/features/broadcast/components/ChipBcTime';
import { BcNewsfeedListItem } from '@/features/broadcast/feed/BcNewsfeedListItem';
import { BcRankListItem } from '@/features/broadcast/feed/BcRankListItem';
import { LiveHeaderTop, MenuPopupChatAnnouncement } from '@/features/chat/chatPanel';
import { LiveRankingTop } from '@/features/chat/sponsorRanking';
import { BcLiveInfoButtonGroup, BcViewerText } from '@/features/chat/streamInfo';

const ignore = () => undefined;
const sponsors = ['Mia_AfterDark', 'Bob', 'Finn_Outside', 'Ned'].map((name, place) => ({ id: place, name, amount: 5 }));
const member = { nickName: 'fan', channelId: 'fan01' };
const notice = 'Welcome! Be kind to each other. '.repeat(12);

/** What stands around a chat and in the studio. */
export default function ChatStatus() {
  const [isFollow, setIsFollow] = useState(false);
  const [count, setCount] = useState(3);
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <LiveHeaderTop
        sponsorRankingList={sponsors}
        isShowAnnouncementMsgButton
        isShowPinMsgButton
        onClickAnnouncement={ignore}
        onClickPlusPin={ignore}
        onClickRanking={ignore}
      />
      <LiveRankingTop sponsorRankingList={sponsors} isWeeklyRank onPress={ignore} />
      <LiveRankingTop sponsorRankingList={sponsors.slice(0, 1)} isWeeklyRank={false} onPress={ignore} />
      <MenuPopupChatAnnouncement description={notice} onClickCloseButton={ignore} />
      <MenuPopupChatAnnouncement type="pin-message" pickChatLogIdentity="Mia" description="See you at eight!" />
      <Row alignItems="center" gap={12}>
        <BcLiveInfoButtonGroup channelId="ann" isLike={false} onClickLike={async () => true} />
        <BcViewerText channelId="ann" type="body/b_sm_sb" color="label/labelPrimary" />
        <ChipBcParticipant channelId="ann" onPress={ignore} />
        <ChipBcTime />
      </Row>
      <ChatParticipantProfile {...member} isFollow={isFollow} onClickFollow={() => setIsFollow(!isFollow)} />
      <Row gap={12}>
        <ButtonBcChatAddMenu icon={IcoRanking} label="Supporter ranking" onPress={ignore} />
        <ButtonBcChatAddMenu icon={IcoAnnouncement} label="Notice from Ann" onPress={ignore} />
        <ButtonBcChatAddMenu icon={IcoPlusPin} label="Count down" onPress={() => setCount((count + 2) % 3)} />
        <BcStartNumberFrame count={count} />
      </Row>
      <BcNewsfeedListItem type="GEMS" {...member} gemCount={5} createdAt="Tue, 01 Jul 2025 10:00:00 GMT" />
      <BcNewsfeedListItem type="SUBSCRIBE" {...member} />
      <BcNewsfeedListItem type="CHAT_BLOCK" {...member} />
      <BcRankListItem type="top3" icon={IcoWeeklyRank1} nickName="Mia" price={12345} />
      <BcRankListItem type="top4-10" icon={IcoWeeklyRank4} nickName="Bob" price={0} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { gap: 12, padding: 12 } });
