import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import type { MemberChannelEntry } from '@/api/records/account';
import type { SheetHandle } from '@/components/sheets/Sheet';
import { DropdownMenuInput } from '@/design/chips/DropdownMenuInput';
import { BottomSheetChannelSelectList } from '../sheets/BottomSheetChannelSelectList';

export interface ChannelFilterProps {
  channelList: MemberChannelEntry[];
  /** None for all channels. */
  selectedChannelInfo: MemberChannelEntry | null;
  onChannelSelect: (channel: MemberChannelEntry | null) => void;
}

/** Of which of the member's channels a list tells. */
export function ChannelFilter(props: ChannelFilterProps) {
  const { t } = useTranslation();
  const sheet = useRef<SheetHandle>(null);
  return (
    <>
      <DropdownMenuInput
        value={props.selectedChannelInfo?.nickname ?? t('itembilling.allChannelTitle')}
        onPress={() => sheet.current?.present()}
        style={styles.filter}
      />
      <BottomSheetChannelSelectList ref={sheet} {...props} />
    </>
  );
}

const styles = StyleSheet.create({
  filter: { alignSelf: 'flex-start', minWidth: 132, marginTop: 12, marginHorizontal: 16 },
});
