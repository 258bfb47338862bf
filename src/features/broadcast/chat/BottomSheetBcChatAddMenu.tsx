import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import type { SheetHandle } from '@/components/sheets/Sheet';
import { useSheetSides } from '@/components/sheets/useSheetSides';
import { IcoAnnouncementSm, IcoPlusin, IcoRanking } from '@/design/icons';
import { useWindowSize } from '@/platform/window';
import { useDeviceStyleStore, useInsets } from '@/stores/useDeviceStyleStore';
import { ButtonBcChatAddMenu } from './ButtonBcChatAddMenu';

interface Props {
  ref?: Ref<SheetHandle>;
  /** The streamer's. */
  nickName: string;
  isGemActive?: boolean;
  onClickSponsorRanking: () => void;
  onClickNotice: () => void;
  onClickMsgPin: () => void;
}

/** What the streamer can look at beside the chat. */
export function BottomSheetBcChatAddMenu({
  ref,
  nickName: nickname,
  isGemActive = false,
  onClickSponsorRanking,
  onClickNotice,
  onClickMsgPin,
}: Props) {
  const { t } = useTranslation();
  const horizontalMode = useDeviceStyleStore((state) => state.horizontalMode);
  const sides = useSheetSides();
  const { height } = useWindowSize();
  const { bottom } = useInsets();
  return (
    <BottomSheet ref={ref} noHandler style={sides} snapPoints={[height * (horizontalMode ? 0.5 : 0.23) + bottom]}>
      <BottomSheetScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.tiles, { paddingBottom: 24 + bottom }]}
      >
        {isGemActive && (
          <ButtonBcChatAddMenu
            icon={IcoRanking}
            label={t('broadcast.chatAddMenuRankingLabel')}
            onPress={onClickSponsorRanking}
          />
        )}
        <ButtonBcChatAddMenu
          icon={IcoAnnouncementSm}
          label={t('broadcast.chatAddMenuNoticeLabel', { nickname })}
          onPress={onClickNotice}
        />
        <ButtonBcChatAddMenu
          icon={IcoPlusin}
          label={t('broadcast.chatAddMenuMsgPinLabel', { nickname })}
          onPress={onClickMsgPin}
        />
      </BottomSheetScrollView>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', justifyContent: 'center', gap: 24, paddingTop: 24, paddingHorizontal: 16 },
});
