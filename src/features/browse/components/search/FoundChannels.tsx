import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import type { StreamerCardItem } from '@/components/streamers/StreamerCardList';
import { StreamerCardList } from '@/components/streamers/StreamerCardList';
import { TitleSection } from '@/components/headers/TitleSection';
import { useCardPresses } from '../../hooks/useCardPresses';
import { useFollowFound } from '../../hooks/useFollowFound';

interface FoundChannelsProps {
  streamerList: StreamerCardItem[];
  /** There are more than these. */
  hasMore: boolean;
  onPressSeeAll: () => void;
}

/** The first channels that a search has found. */
export function FoundChannels({ streamerList, hasMore, onPressSeeAll }: FoundChannelsProps) {
  const { t } = useTranslation();
  const { onProfilePress } = useCardPresses();
  const title = t('home.channel');
  return (
    <View role="region" aria-label={title} style={styles.section}>
      <TitleSection margin title={title} showButton={hasMore} onPressSeeAll={onPressSeeAll} />
      <StreamerCardList
        {...useFollowFound()}
        scrollEnabled={false}
        // The page that scrolls these rows ends below them, and makes room for the mini player there.
        ListFooterComponent={null}
        streamerList={streamerList}
        onPress={(channelId, nickname, profile, isStreaming) =>
          onProfilePress(isStreaming ? 'live' : 'replay', channelId, profile, nickname)
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: 4 } });
