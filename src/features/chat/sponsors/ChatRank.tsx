import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/design/buttons/Button';
import { ButtonCircle } from '@/design/buttons/ButtonCircle';
import { IcoClose } from '@/design/icons';
import { useTheme } from '@/design/useTheme';
import type { SponsorRankingLists } from './SponsorRankings';
import { SponsorRankings } from './SponsorRankings';

interface ChatRankProps extends SponsorRankingLists {
  onClickSponsoringButton: () => void;
  onClickSubscribeButton: () => void;
  onClickCloseButton: () => void;
}

/** The sponsors' ranking in the place of a chat that has no room for a sheet, with the ways to get into it. */
export function ChatRank({
  onClickSponsoringButton,
  onClickSubscribeButton,
  onClickCloseButton,
  ...lists
}: ChatRankProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const [index, setIndex] = useState(0);
  return (
    <View style={[styles.panel, { backgroundColor: theme['background/bgSecondary'] }]}>
      <ButtonCircle
        type="clear"
        size="40"
        icon={IcoClose}
        spokenName="Close"
        onPress={onClickCloseButton}
        style={styles.close}
      />
      <SponsorRankings index={index} onIndexChange={setIndex} {...lists} />
      <View style={styles.buttons}>
        <Button
          text={t('itembilling.giftGems')}
          hierarchy="secondary"
          size="40"
          onPress={onClickSponsoringButton}
          style={styles.button}
        />
        <Button text={t('live.subscribeButtonText')} size="40" onPress={onClickSubscribeButton} style={styles.button} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { flex: 1 },
  close: { alignSelf: 'flex-end' },
  buttons: { flexDirection: 'row', gap: 8, padding: 12 },
  button: { flex: 1 },
});
