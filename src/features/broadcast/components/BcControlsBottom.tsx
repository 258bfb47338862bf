import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import type { ButtonCircleProps } from '@/design/buttons/ButtonCircle';
import { ButtonCircle } from '@/design/buttons/ButtonCircle';
import {
  IcoCameraFilter,
  IcoChatAddMenu,
  IcoLiveDot,
  IcoNewsfeed,
  IcoPlayerStop,
  IcoScreenRotate,
} from '@/design/icons';
import { EmoticonToggle } from '@/features/chat/chatInput';
import type { useEmoticonInputLive } from '@/features/chat/chatInput';
import { BcChatEmoticonInput } from '../chat/BcChatEmoticonInput';
import { studioCan } from '../state/studioCan';
import { useBroadcastStore } from '../state/useBroadcastStore';

interface BcControlsBottomProps {
  live?: boolean;
  isStartBroadcastCountdown: boolean;
  input: ReturnType<typeof useEmoticonInputLive>;
  onClickStartBroadcast: () => void;
  onClickScreenRotate: () => void;
  onClickBackgroundFilter: () => void;
  onClickNewsfeed: () => void;
  onClickChatAddMenu: () => void;
  onSubmitChatMsg: (text: string) => Promise<boolean> | false;
}

const { setUnsentText } = useBroadcastStore.getState();

const RoundButton = (props: ButtonCircleProps) => <ButtonCircle hierarchy="tertiary" size="44" {...props} />;

/** The studio's bottom bar. Its buttons depend on whether the streamer prepares, counts down, is live or writes. */
export function BcControlsBottom({
  live = false,
  isStartBroadcastCountdown,
  input,
  onSubmitChatMsg,
  ...press
}: BcControlsBottomProps) {
  const { t } = useTranslation();
  const [isFocused, setIsFocused] = useState(false);
  const isBusy = live && (isFocused || input.isEmoticonKeyboard);
  const isPreparing = !live && !isStartBroadcastCountdown;
  return (
    <View style={[styles.bar, !isBusy && styles.gap]}>
      <View style={styles.left}>
        {live ? (
          <BcChatEmoticonInput
            inputRef={input.textAreaRef}
            placeholder={isBusy ? t('broadcast.chatInputPlaceholder') : ''}
            isFocused={isFocused}
            isEmoticonKeyboard={input.isEmoticonKeyboard}
            onInputPress={input.onInputPress}
            onFocus={() => setIsFocused(true)}
            onBlur={() => setIsFocused(false)}
            initialHtml={useBroadcastStore.getState().unsentText}
            onChange={(html) => {
              setUnsentText(html);
              input.onChangeEmoticon(html);
            }}
            onChatSubmit={() => input.submitText(onSubmitChatMsg)}
          >
            <EmoticonToggle {...input} />
          </BcChatEmoticonInput>
        ) : (
          <ButtonCircle
            size="48"
            bgColor="red/red500"
            iconColor="fill/fillFixedLight"
            icon={isStartBroadcastCountdown ? IcoPlayerStop : IcoLiveDot}
            spokenName={isStartBroadcastCountdown ? 'Stop' : 'Go live'}
            onPress={press.onClickStartBroadcast}
          />
        )}
      </View>
      {live && !isBusy && (
        <>
          <RoundButton icon={IcoNewsfeed} spokenName="News feed" onPress={press.onClickNewsfeed} />
          <RoundButton icon={IcoChatAddMenu} spokenName="More" onPress={press.onClickChatAddMenu} />
        </>
      )}
      {isPreparing && (
        <RoundButton icon={IcoScreenRotate} spokenName="Turn the picture" onPress={press.onClickScreenRotate} />
      )}
      {studioCan('filter') && (isPreparing || live) && !isBusy && (
        <RoundButton icon={IcoCameraFilter} spokenName="Camera filters" onPress={press.onClickBackgroundFilter} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 12 },
  gap: { gap: 8 },
  left: { flex: 1 },
});
