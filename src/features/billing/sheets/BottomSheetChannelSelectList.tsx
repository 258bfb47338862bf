import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import type { ReactNode, Ref } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import type { MemberChannelEntry } from '@/api/records/account';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import type { SheetHandle } from '@/components/sheets/Sheet';
import { useBottomRoom } from '@/components/sheets/useBottomRoom';
import { PressArea } from '@/design/buttons/PressArea';
import { Icon } from '@/design/Icon';
import { icoAllProfile, IcoCheckSm } from '@/design/icons';
import { Text } from '@/design/Text';
import { Picture } from '@/platform/image';

interface RowProps {
  name: string;
  isSelected: boolean;
  onPress: () => void;
  /** The picture. */
  children: ReactNode;
}

const Row = ({ name, isSelected, onPress, children }: RowProps) => (
  <PressArea role="radio" aria-checked={isSelected} onPress={onPress} style={styles.row}>
    {children}
    <Text type="body/b_md_r" color="label/labelPrimary" numberOfLines={1} style={styles.name}>
      {name}
    </Text>
    {isSelected && <Icon icon={IcoCheckSm} color="accent/accentSecondary" />}
  </PressArea>
);

interface Props {
  ref?: Ref<SheetHandle>;
  channelList: MemberChannelEntry[];
  /** `null` stands for all channels. */
  selectedChannelInfo: MemberChannelEntry | null;
  onChannelSelect: (channel: MemberChannelEntry | null) => void;
}

/** The member's own channels, of which one can be chosen. The sheet stays open. */
export function BottomSheetChannelSelectList({ ref, channelList, selectedChannelInfo, onChannelSelect }: Props) {
  const { t } = useTranslation();
  return (
    <BottomSheet ref={ref} snapPoints={[346]}>
      <BottomSheetScrollView contentContainerStyle={[styles.list, { paddingBottom: useBottomRoom() }]}>
        <Row
          name={t('itembilling.allTitle')}
          isSelected={!selectedChannelInfo}
          onPress={() => onChannelSelect(null)}
        >
          <Icon icon={icoAllProfile} size={36} />
        </Row>
        {channelList.map((channel) => (
          <Row
            key={channel.channelId}
            name={channel.nickname}
            isSelected={channel.channelId === selectedChannelInfo?.channelId}
            onPress={() => onChannelSelect(channel)}
          >
            <Picture source={{ uri: channel.channelProfileImg }} style={styles.picture} />
          </Row>
        ))}
      </BottomSheetScrollView>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  list: { gap: 24, paddingHorizontal: 16, paddingTop: 24 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1 },
  picture: { width: 36, height: 36, borderRadius: 18 },
});
