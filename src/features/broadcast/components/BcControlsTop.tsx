import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/design/buttons/Button';
import { IcoClose, IcoFilter, IcoSetting } from '@/design/icons';
import { Row } from '@/design/Row';
import { useInert } from '@/platform/inert';
import { useBroadcastStore } from '../state/useBroadcastStore';
import { ChipBcParticipant } from './ChipBcParticipant';
import { ChipBcTime } from './ChipBcTime';

interface BcControlsTopProps {
  live?: boolean;
  /** The controls show. */
  screenActive?: boolean;
  channelId: string;
  onClickCamerSetting: () => void;
  onClickSetting: () => void;
  onClickEndBroadcast: () => void;
  onClickChipBcParticipant: () => void;
  onClikCloseButton: () => void;
}

export const TOP_BAR_HEIGHT = 40;

const iconButton = { type: 'clear', hierarchy: 'primary', size: '40', iconColor: 'fill/fillFixedLight' } as const;

export function BcControlsTop({ live = false, screenActive = false, channelId, ...press }: BcControlsTopProps) {
  const { t } = useTranslation();
  const startedAt = useBroadcastStore((state) => state.startedAt);
  const reach = useInert(!screenActive);
  return (
    <Row alignItems="center" style={[styles.bar, live && screenActive && styles.inset]} pointerEvents="box-none">
      {live ? (
        // The chips stay mounted while they are hidden, so that the time on the air goes on.
        <View {...reach} style={[styles.chips, !screenActive && styles.hidden]}>
          <ChipBcTime start={startedAt} />
          <ChipBcParticipant channelId={channelId} onPress={press.onClickChipBcParticipant} />
        </View>
      ) : (
        <Button {...iconButton} icon={IcoClose} spokenName="Close" onPress={press.onClikCloseButton} />
      )}
      <Row alignItems="center" gap={4}>
        <Button {...iconButton} icon={IcoFilter} spokenName="Camera settings" onPress={press.onClickCamerSetting} />
        <Button {...iconButton} icon={IcoSetting} spokenName="Settings" onPress={press.onClickSetting} />
        {live && screenActive && (
          <Button
            hierarchy="tertiary"
            size="32"
            text={t('broadcast.streamEndButtonText')}
            onPress={press.onClickEndBroadcast}
            alignSelf="center"
          />
        )}
      </Row>
    </Row>
  );
}

const styles = StyleSheet.create({
  bar: { justifyContent: 'space-between', minHeight: TOP_BAR_HEIGHT, paddingHorizontal: 8 },
  inset: { paddingHorizontal: 16 },
  chips: { flexDirection: 'row', gap: 8 },
  hidden: { opacity: 0 },
});
