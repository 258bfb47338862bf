import type { Ref } from 'react';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView } from 'react-native';
import type { BottomLayerHandle } from '@/components/layers/BottomLayer';
import type { SheetHandle } from '@/components/sheets/Sheet';
import { Button } from '@/design/buttons/Button';
import { BottomLayerListItem } from '@/design/rows/BottomLayerListItem';
import { useToast } from '@/design/toast/useToast';
import { BottomSheetChatForbiddenWord, BottomSheetNoChatMember, useChatFreezing } from '@/features/chat/chatRoom';
import { useSdkStore } from '@/features/chat/useSdkStore';
import { useUserStore } from '@/stores/useUserStore';
import { useBroadcastStore } from '../state/useBroadcastStore';
import { BottomSheetManagerManagement } from './BottomSheetManagerManagement';
import { StudioLayer } from './StudioLayer';

const { resetChatList } = useSdkStore.getState();
const { setChatTranslationStatus } = useBroadcastStore.getState();

/** The settings with which the streamer keeps the running chat in order. */
export function BottomLayerChatSetting({ ref }: { ref?: Ref<BottomLayerHandle> }) {
  const { t } = useTranslation();
  const { addToast } = useToast();
  const managers = useRef<SheetHandle>(null);
  const forbiddenWords = useRef<SheetHandle>(null);
  const chatBans = useRef<SheetHandle>(null);
  const channelId = useUserStore(({ channel }) => channel?.channelId ?? '');
  const isTranslated = useBroadcastStore(({ chatSetting }) => chatSetting.chatTranslationStatus);
  const isFrozen = useSdkStore(({ channelOption }) => channelOption.iceStatus !== 0);
  const { handleChatFreezing } = useChatFreezing({
    channelId,
    relation: { isStreamer: true },
    onChange: (isFrozen) =>
      addToast({ message: t(isFrozen ? 'broadcast.chatFreezeSuccessToastMsg' : 'broadcast.chatMeltedSuccessToastMsg') }),
  });
  return (
    <>
      <StudioLayer ref={ref} share={50}>
        <ScrollView showsVerticalScrollIndicator={false}>
          <BottomLayerListItem
            label={t('broadcast.bottomLayerChatSettingManagementLabel')}
            onPress={() => managers.current?.present()}
          />
          <BottomLayerListItem label={t('broadcast.bottomLayerChatSettingChatFreezingLabel')} disabled>
            <Button
              size="32"
              hierarchy={isFrozen ? 'secondary' : 'tertiary'}
              text={t(isFrozen ? 'broadcast.chatMeltButtonText' : 'broadcast.chatFreezingButtonText')}
              onPress={handleChatFreezing}
            />
          </BottomLayerListItem>
          <BottomLayerListItem
            label={t('broadcast.bottomLayerChatSettingChatForbiddenWordLabel')}
            onPress={() => forbiddenWords.current?.present()}
          />
          <BottomLayerListItem
            label={t('broadcast.bottomLayerChatSettingNoChatMemberLabel')}
            onPress={() => chatBans.current?.present()}
          />
          <BottomLayerListItem
            label={t('broadcast.bottomLayerChatSettingChatTranslationStatusLabel')}
            showSubTitle
            subTitle={isTranslated ? 'On' : 'Off'}
            onPress={() => setChatTranslationStatus(!isTranslated)}
          />
          <BottomLayerListItem
            label={t('broadcast.bottomLayerChatSettingChatDeleteLabel')}
            onPress={resetChatList}
          />
        </ScrollView>
      </StudioLayer>
      <BottomSheetManagerManagement ref={managers} />
      <BottomSheetChatForbiddenWord ref={forbiddenWords} channelId={channelId} viewerChannelId={channelId} />
      <BottomSheetNoChatMember ref={chatBans} channelId={channelId} />
    </>
  );
}
