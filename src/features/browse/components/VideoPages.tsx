import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import type { VideoFileType } from '@/api/records/video';
import { ContentList } from './ContentList';
import { useVodCards } from '../hooks/useContentCards';
import { useVodFilters } from '../hooks/useContentFilters';
import { FilterRow } from './FilterRow';

export interface VideoPageProps {
  isShown: boolean;
  /** Each new object scrolls the page to its top. */
  scrollTopRequest?: object;
}

/** The replays or the clips of all channels, with filters of their own. */
function VideoPage({ type, ...list }: VideoPageProps & { type: VideoFileType }) {
  const { t } = useTranslation();
  const { params, buttons, renderSheets } = useVodFilters(type);
  return (
    <View style={styles.page}>
      <FilterRow buttons={buttons} />
      <ContentList
        {...useVodCards(params)}
        {...list}
        keyUniquePreview={type === 'replay' ? 'LIST_TAB_REPLAY' : 'LIST_TAB_CLIP'}
        emptyText={t('home.noResultVideoContent')}
        keyboardDismissMode="on-drag"
      />
      {renderSheets()}
    </View>
  );
}

export const VideoReplayScreen = (props: VideoPageProps) => <VideoPage {...props} type="replay" />;

export const VideoClipScreen = (props: VideoPageProps) => <VideoPage {...props} type="clip" />;

const styles = StyleSheet.create({ page: { flex: 1 } });
