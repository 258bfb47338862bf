import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { NativeScrollEvent } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import type { SheetProps } from '@/components/sheets/Sheet';
import { useBottomRoom } from '@/components/sheets/useBottomRoom';
import { useSheetSides } from '@/components/sheets/useSheetSides';
import { ParticipantListTitle } from '@/design/rows/ParticipantListTitle';
import { Text } from '@/design/Text';
import type { ChatViewerInfo } from '@/features/chat/relay/protocol';
import { useWindowSize } from '@/platform/window';
import { useDeviceStyleStore } from '@/stores/useDeviceStyleStore';
import { NickNameLabel } from './NickNameLabel';

interface ParticipantsProps {
  streamerListData?: ChatViewerInfo[];
  managerListData?: ChatViewerInfo[];
  vipListData?: ChatViewerInfo[];
  activeViewrListData?: ChatViewerInfo[];
}

/** How many more names are loaded and drawn at a time: until they fill the sheet, and whenever its end comes near. */
const STEP = 30;

/** Somebody who is in the chat on two devices is listed once, with what was told last. */
const toMembers = (viewers: ChatViewerInfo[] = []) => [
  ...new Map(viewers.map((viewer) => [viewer.viewerId, viewer])).values(),
];

function Participants({
  height,
  streamerListData,
  managerListData,
  vipListData,
  activeViewrListData,
}: ParticipantsProps & { height: number }) {
  const { t } = useTranslation();
  const [count, setCount] = useState(STEP);
  let left = count;
  const sections = [
    { type: 'streamer', title: t('broadcast.bottomModalParticipantListStreamerTitle'), viewers: streamerListData },
    { type: 'manager', title: t('broadcast.bottomModalParticipantListManagerTitle'), viewers: managerListData },
    { type: 'vip', title: t('broadcast.bottomModalParticipantListVipTitle'), viewers: vipListData },
    { type: 'active', title: t('broadcast.bottomModalParticipantListActiveTitle'), viewers: activeViewrListData },
  ].map(({ viewers, ...section }) => {
    const members = toMembers(viewers).slice(0, left);
    left -= members.length;
    return { ...section, members };
  });
  const showMore = () => {
    if (left === 0) setCount(count + STEP);
  };
  const showMoreAtEnd = ({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent) => {
    const below = contentSize.height - contentOffset.y - layoutMeasurement.height;
    if (below < layoutMeasurement.height / 2) showMore();
  };
  return (
    <BottomSheetScrollView
      // A list that doesn't fill the sheet can't be scrolled, and so would never ask for more names.
      onContentSizeChange={(_: number, contentHeight: number) => contentHeight < height && showMore()}
      onScroll={({ nativeEvent }: { nativeEvent: NativeScrollEvent }) => showMoreAtEnd(nativeEvent)}
      contentContainerStyle={[styles.content, { paddingBottom: useBottomRoom() }]}
    >
      <Text type="heading/h_lg_sb" color="label/labelPrimary">
        {t('broadcast.bottomModalParticipantListTitle')}
      </Text>
      {sections.map(
        ({ type, title, members }) =>
          members.length > 0 && (
            <View key={type} style={styles.section}>
              <ParticipantListTitle title={title} badgeType={type} />
              <View style={styles.names}>
                {members.map((viewer) => (
                  <NickNameLabel key={viewer.viewerId} {...viewer} />
                ))}
              </View>
            </View>
          ),
      )}
    </BottomSheetScrollView>
  );
}

/** Who is in the streamer's chat, by role. */
export function BottomSheetBcParticipantList({
  streamerListData,
  managerListData,
  vipListData,
  activeViewrListData,
  ...sheet
}: ParticipantsProps & Omit<SheetProps, 'children' | 'snapPoints'>) {
  const { height } = useWindowSize();
  const share = useDeviceStyleStore((state) => state.horizontalMode) ? 90 : 55;
  const sides = useSheetSides();
  return (
    <BottomSheet {...sheet} style={sides} snapPoints={[`${share}%`]}>
      <Participants
        height={(height * share) / 100}
        {...{ streamerListData, managerListData, vipListData, activeViewrListData }}
      />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, paddingHorizontal: 16, paddingTop: 8 },
  section: { gap: 8 },
  names: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16, rowGap: 12 },
});
