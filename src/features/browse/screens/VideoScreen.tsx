import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { BasicContainer } from '@/components/containers/BasicContainer';
import { CustomTabView } from '@/components/tabs/CustomTabView';
import { useBottomTabNavigation } from '@/navigation/useBottomTabNavigation';
import { IsIos } from '@/platform/system';
import { TabHeader } from '../components/TabHeader';
import { VideoClipScreen as VideoClip, VideoReplayScreen as VideoReplay } from '../components/VideoTabs';

const REPLAY = 0;
const CLIP = 1;

/** All recorded videos: a page with the replays and one with the clips. */
export function VideoScreen() {
  const { t } = useTranslation();
  const isFocused = useIsFocused();
  const { params } = useBottomTabNavigation<'vod'>().route;
  const [index, setIndex] = useState(REPLAY);
  useEffect(() => {
    if (params?.isScrollTopReplay) setIndex(REPLAY);
    else if (params?.isScrollTopClip) setIndex(CLIP);
  }, [params]);

  const routes = [
    { key: 'first', title: t('common.replay') },
    { key: 'second', title: t('common.clip') },
  ];
  return (
    <BasicContainer topInset={!IsIos} bottomInset={false}>
      <CustomTabView
        navigationState={{ index, routes }}
        onIndexChange={setIndex}
        renderHeader={() => <TabHeader title={t('vod.header')} />}
        renderScene={({ route: { key } }) =>
          key === 'first' ? (
            <VideoReplay
              isShown={isFocused && index === REPLAY}
              scrollTopRequest={params?.isScrollTopReplay ? params : undefined}
            />
          ) : (
            <VideoClip
              isShown={isFocused && index === CLIP}
              scrollTopRequest={params?.isScrollTopClip ? params : undefined}
            />
          )
        }
      />
    </BasicContainer>
  );
}
