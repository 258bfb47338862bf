import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import type { SheetHandle } from '@/components/sheets/Sheet';
import { useSheetPlace } from '@/components/sheets/useSheetPlace';
import { SwitchToggle } from '@/design/choices/SwitchToggle';
import { IcoChatRule, IcoEraser, IcoTranslation } from '@/design/icons';
import { ListItem } from '@/design/rows/ListItem';
import { useIsSignedIn } from '@/stores/useUserStore';
import { useSdkStore } from '../useSdkStore';

interface Props {
  ref?: Ref<SheetHandle>;
  onClickChatRule: () => void;
  onClickChatDelete: () => void;
  isChatTranslation: boolean;
  onChangeisChatTranslation: (isChatTranslation: boolean) => void;
}

/** How the viewer wants to see the chat. */
export function BottomSheetLiveChatSetting({
  ref,
  onClickChatRule,
  onClickChatDelete,
  isChatTranslation,
  onChangeisChatTranslation,
}: Props) {
  const { t } = useTranslation();
  const { horizontalMode, bottomInset, style } = useSheetPlace();
  const hasRule = useSdkStore(({ channelOption }) => Boolean(channelOption.chatRule));
  const isSignedIn = useIsSignedIn();
  return (
    <BottomSheet ref={ref} snapPoints={[horizontalMode ? '46%' : '23%']} style={style}>
      <BottomSheetScrollView contentContainerStyle={{ paddingBottom: bottomInset }}>
        {hasRule && (
          <ListItem
            type="icon"
            leftIcon={IcoChatRule}
            text={t('live.bottomSheetLiveChatSettingChatRuleLabel')}
            onPress={onClickChatRule}
          />
        )}
        <ListItem
          type="icon"
          leftIcon={IcoEraser}
          text={t('live.bottomSheetLiveChatSettingChatDeleteLabel')}
          onPress={onClickChatDelete}
        />
        {isSignedIn && (
          <ListItem
            type="icon"
            disabled
            leftIcon={IcoTranslation}
            text={t('live.bottomSheetLiveChatSettingTranslationLabel')}
          >
            <SwitchToggle
              aria-label={t('live.bottomSheetLiveChatSettingTranslationLabel')}
              value={isChatTranslation}
              onChange={onChangeisChatTranslation}
            />
          </ListItem>
        )}
      </BottomSheetScrollView>
    </BottomSheet>
  );
}
