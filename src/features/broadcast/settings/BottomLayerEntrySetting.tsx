import type { ReactNode, Ref } from 'react';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { BottomLayerHandle } from '@/components/layers/BottomLayer';
import { Button } from '@/design/buttons/Button';
import { BottomLayerListItem } from '@/design/rows/BottomLayerListItem';
import { useToast } from '@/design/toast/useToast';
import { copyText } from '@/platform/clipboard';
import { settings } from '@/platform/settings';
import { onShare } from '@/platform/share';
import { IsAndroid } from '@/platform/system';
import { useInsets } from '@/stores/useDeviceStyleStore';
import { useUserStore } from '@/stores/useUserStore';
import type { BroadcastInfo } from '../state/createBroadcastSlice';
import { BottomLayerBroadcastSetting } from './BottomLayerBroadcastSetting';
import { StudioLayer } from './StudioLayer';
import { useChatSetting } from './useChatSetting';

interface Props {
  ref?: Ref<BottomLayerHandle>;
  /** The studio is live. */
  live: boolean;
  broadcastInfo: Pick<BroadcastInfo, 'title'>;
  /** The stream's title and category, which stand here while live: the picture then has no room for them. */
  infoCard?: ReactNode;
}

/** How much of an upright window the layer takes, in percent: with a bottom inset, and without. */
const shares = { live: [43, 48], waiting: [17, 25] } as const;

/** The way to all settings of the stream and its chat. */
export function BottomLayerEntrySetting({ ref, live, broadcastInfo, infoCard }: Props) {
  const { t } = useTranslation();
  const { addToast } = useToast();
  const { bottom } = useInsets();
  const broadcastSetting = useRef<BottomLayerHandle>(null);
  const chat = useChatSetting();
  const [withInset, withoutInset] = shares[live ? 'live' : 'waiting'];

  const share = () => {
    const url = `${settings.WEB_ORIGIN}/${useUserStore.getState().channel?.channelId ?? ''}`;
    const callback = () => addToast({ message: t('broadcast.shareSuccessToastMsgText') });
    // Android's share sheet pauses the application, and with that the stream ends.
    if (IsAndroid) copyText(url).then(callback, (error: unknown) => console.warn('share', String(error)));
    else void onShare({ title: broadcastInfo.title, url, callback });
  };

  return (
    <>
      <StudioLayer ref={ref} share={bottom > 0 ? withInset : withoutInset}>
        <ScrollView showsVerticalScrollIndicator={false}>
          {live && infoCard && <View style={styles.block}>{infoCard}</View>}
          <BottomLayerListItem
            label={t('broadcast.bottomLayerBroadcastSettingLabel')}
            showArrowIcon
            onPress={() => broadcastSetting.current?.expand()}
          />
          <BottomLayerListItem
            label={t('broadcast.bottomLayerChatSettingLabel')}
            showArrowIcon
            onPress={chat.handleBottomLayerChatSetting}
          />
          {live && (
            <View style={styles.block}>
              <Button
                size="48"
                hierarchy="tertiary"
                width="100%"
                text={t('broadcast.bottomLayerBroadcastShareButtonText')}
                onPress={share}
              />
            </View>
          )}
        </ScrollView>
      </StudioLayer>
      <BottomLayerBroadcastSetting ref={broadcastSetting} />
      {chat.renderBottomLayerChatSetting()}
      {chat.renderChatSettingAlert()}
    </>
  );
}

const styles = StyleSheet.create({ block: { paddingHorizontal: 16, paddingVertical: 8 } });
