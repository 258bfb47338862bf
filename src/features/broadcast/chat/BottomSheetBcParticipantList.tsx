import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import type { SheetProps } from '@/components/sheets/Sheet';
import { ParticipantListTitle } from '@/design/rows/ParticipantListTitle';
import { Text } from '@/design/Text';
import type { ChatViewerInfo } from '@/features/chat/relay/protocol';
import { useDeviceStyleStore } from '@/stores/useDeviceStyleStore';
import { NickNameLabel } from './NickNameLabel';

interface Props extends Omit<SheetProps, 'children' | 'snapPoints'> {
  streamerListData?: ChatViewerInfo[];
  managerListData?: ChatViewerInfo[];
  vipListData?: ChatViewerInfo[];
  activeViewrListData?: ChatViewerInfo[];
}

/** Who is there on two devices is listed once, as told last. */
const toMembers = (viewers: ChatViewerInfo[] = []) => [
  ...new Map(viewers.map((viewer) => [viewer.viewerId, viewer])).values(),
];

/** Who is in the streamer's chat, by role. */
export function BottomSheetBcParticipantList({
  streamerListData,
  managerListData,
  vipListData,
  activeViewrListData,
  ...sheet
}: Props) {
  const { t } = useTranslation();
  const horizontalMode = useDeviceStyleStore((state) => state.horizontalMode);
  const sections = [
    { type: 'streamer', title: t('broadcast.bottomModalParticipantListStreamerTitle'), viewers: streamerListData },
    { type: 'manager', title: t('broadcast.bottomModalParticipantListManagerTitle'), viewers: managerListData },
    { type: 'vip', title: t('broadcast.bottomModalParticipantListVipTitle'), viewers: vipListData },
    { type: 'active', title: t('broadcast.bottomModalParticipantListActiveTitle'), viewers: activeViewrListData },
  ];
  return (
    <BottomSheet {...sheet} snapPoints={[horizontalMode ? '90%' : '55%']}>
      <BottomSheetScrollView contentContainerStyle={styles.content}>
        <Text type="heading/h_lg_sb" color="label/labelPrimary">
          {t('broadcast.bottomModalParticipantListTitle')}
        </Text>
        {sections.map(
          ({ type, title, viewers }) =>
            Boolean(viewers?.length) && (
              <View key={type} style={styles.section}>
                <ParticipantListTitle title={title} badgeType={type} />
                <View style={styles.names}>
                  {toMembers(viewers).map((viewer) => (
                    <NickNameLabel key={viewer.viewerId} {...viewer} />
                  ))}
                </View>
              </View>
            ),
        )}
      </BottomSheetScrollView>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 24 },
  section: { gap: 8 },
  names: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16, rowGap: 12 },
});
