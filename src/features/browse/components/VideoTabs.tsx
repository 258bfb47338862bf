import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import type { VideoFileType } from '@/api/records/video';
import { ContentList } from './ContentList';
import { useVodCards } from '../hooks/useContentCards';
import { useVodFilters } from '../hooks/useContentFilters';
import { FilterRow } from './FilterRow';

export interface VideoTabProps {
  isShown: boolean;
  /** Each new object scrolls the tab to its top. */
  scrollTopRequest?: object;
}

/** The replays or the clips of all channels, with filters of their own. */
function VideoTab({ type, ...list }: VideoTabProps & { type: VideoFileType }) {
  const { t } = useTranslation();
  const { params, buttons, renderSheets } = useVodFilters(type);
  return (
    <View style={styles.tab}>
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

export const VideoReplayScreen = (props: VideoTabProps) => <VideoTab {...props} type="replay" />;

export const VideoClipScreen = (props: VideoTabProps) => <VideoTab {...props} type="clip" />;

const styles = StyleSheet.create({ tab: { flex: 1 } });
