import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { BasicContainer } from '@/components/containers/BasicContainer';
import { FirstAnswers } from '@/components/containers/FirstAnswers';
import { LostAnswer } from '@/components/empty/LostAnswer';
import { NavigationBarInput } from '@/components/headers/NavigationBarInput';
import { TitleSection } from '@/components/headers/TitleSection';
import { StreamerCardList } from '@/components/streamers/StreamerCardList';
import { Loading } from '@/design/Loading';
import { useNextPage } from '@/hooks/lists/useNextPage';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { toChannelRow } from '../hooks/foundCards';
import { useSearchChannelQuery } from '../hooks/searchQueries';
import { useCardPresses } from '../hooks/useCardPresses';
import { useFollowFound } from '../hooks/useFollowFound';
import { useOpeningKey } from '../hooks/useOpeningKey';
import { useOwnChannelIds } from '../hooks/useOwnChannelIds';

function FoundChannels({ inputValue }: { inputValue: string }) {
  const { t } = useTranslation();
  const [searchWord, setSearchWord] = useState(inputValue);
  const query = useSearchChannelQuery({ searchWord, limit: 10, page: 1 });
  const { data, refetch } = query;
  const ownChannelIds = useOwnChannelIds();
  const { onProfilePress } = useCardPresses();

  // Channels may have been followed on another screen meanwhile.
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) void refetch();
  }, [isFocused, refetch]);

  return (
    <>
      <NavigationBarInput inputValueParam={inputValue} onSubmitInput={setSearchWord} />
      <View style={styles.area}>
        <StreamerCardList
          {...useFollowFound()}
          streamerList={data?.pages.flatMap((page) => page.data.map((hit) => toChannelRow(hit, ownChannelIds)))}
          onPress={(channelId, nickname, profile, isStreaming) =>
            onProfilePress(isStreaming ? 'live' : 'replay', channelId, profile, nickname)
          }
          onEndReached={useNextPage(query)}
          ListEmptyComponent={<LostAnswer queries={[query]} />}
          ListHeaderComponent={
            <TitleSection margin title={t('home.channelFullResult')} showButton={false} style={styles.title} />
          }
          style={styles.list}
        />
        <FirstAnswers queries={[query]} cover={<Loading />} />
      </View>
    </>
  );
}

/** All channels that a word finds. */
export function ChannelShowAll() {
  const { params } = useStackNavigation<'channel-show-all'>().route;
  return (
    <BasicContainer bottomInset={false}>
      <FoundChannels key={useOpeningKey(params)} {...params} />
    </BasicContainer>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  title: { marginBottom: 12 },
  list: { paddingTop: 8, paddingBottom: 60 },
});
