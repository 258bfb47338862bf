import { StyleSheet, View } from 'react-native';
import { Text } from '@/design/Text';
import { Button } from '@/design/buttons/Button';
import { IcoAnnouncementSm, IcoPlusin, IcoRanking } from '@/design/icons';
import type { Drawing } from '@/design/icons/drawing';
import { useTheme } from '@/design/useTheme';
import type { SpokenName } from '@/i18n/spokenNames';
import type { SponsorRankingRow } from '../sponsors/SponsorRankingRow';

interface LiveHeaderTopProps {
  sponsorRankingList: SponsorRankingRow[];
  isShowAnnouncementMsgButton: boolean;
  isShowPinMsgButton: boolean;
  onClickAnnouncement: () => void;
  onClickPlusPin: () => void;
  onClickRanking: () => void;
}

interface HeaderButtonProps {
  icon: Drawing;
  label: SpokenName;
  onPress: () => void;
}

const HeaderButton = ({ icon, label, onPress }: HeaderButtonProps) => (
  <Button type="clear" hierarchy="secondary" size="40" icon={icon} spokenName={label} onPress={onPress} />
);

/** The bar over a chat that stands by itself. */
export function LiveHeaderTop({
  sponsorRankingList,
  isShowAnnouncementMsgButton,
  isShowPinMsgButton,
  onClickAnnouncement,
  onClickPlusPin,
  onClickRanking,
}: LiveHeaderTopProps) {
  const { theme } = useTheme();
  return (
    <View style={[styles.bar, { backgroundColor: theme['container/ctnBgSecondary'] }]}>
      <View style={styles.title}>
        <Text type="heading/h_md_sb" color="label/labelPrimary">
          Chat
        </Text>
      </View>
      {isShowAnnouncementMsgButton && (
        <HeaderButton icon={IcoAnnouncementSm} label="Notice" onPress={onClickAnnouncement} />
      )}
      {isShowPinMsgButton && <HeaderButton icon={IcoPlusin} label="Pinned message" onPress={onClickPlusPin} />}
      {sponsorRankingList.length > 0 && <HeaderButton icon={IcoRanking} label="Ranking" onPress={onClickRanking} />}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', paddingHorizontal: 12 },
  title: { flex: 1, height: 40, justifyContent: 'center' },
});
