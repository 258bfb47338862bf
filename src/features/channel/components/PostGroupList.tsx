import { useTranslation } from 'react-i18next';
import type { PostSort } from '@/api/endpoints/Post';
import type { CommunityPost } from '@/api/records/community';
import type { ChannelListProps } from './ChannelList';
import { ChannelList } from './ChannelList';
import type { PostCardProps } from './PostGroup';
import { PostGroup } from './PostGroup';

interface Props extends ChannelListProps<CommunityPost, PostSort> {
  /** The props that all cards share. */
  card: PostCardProps;
  /** The channel is somebody else's, not the member's own. */
  isViewer: boolean;
  /** Where a channel has no posts, its owner can write one. */
  onPressNoContentButton: () => void;
}

/** The posts of a channel's community. */
export function PostGroupList({ card, isViewer, onPressNoContentButton, ...list }: Props) {
  const { t } = useTranslation();
  return (
    <ChannelList
      {...list}
      renderItem={(post) => <PostGroup {...post} {...card} />}
      empty={{
        text: t(isViewer ? 'channeldetail.channelVideoTabNoDataText' : 'live.shareYourCommunicate'),
        isButton: !isViewer,
        buttonText: t('live.uploadPost'),
        onPress: onPressNoContentButton,
      }}
    />
  );
}
