import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { PostSort } from '@/api/endpoints/Post';
import { showPostRemoval, useDeletePostById, useEditPost, useGetChannelPost } from '@/api/queries/community';
import { invalidate } from '@/api/queries/invalidate';
import { logFailure } from '@/api/queries/tellLoss';
import type { CommunityPost } from '@/api/records/community';
import type { SheetRow } from '@/components/sheets/BottomSheetRows';
import type { SheetHandle } from '@/components/sheets/Sheet';
import { IcoPushPin, IcoStreamingEdit, IcoTrash } from '@/design/icons';
import { useToast } from '@/design/toast/useToast';
import { useNextPage } from '@/hooks/lists/useNextPage';
import { DirectRoutes } from '@/navigation/routes';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { useUserStore } from '@/stores/useUserStore';
import type { PostQuestion } from './toPostQuestion';
import { toPostQuestion } from './toPostQuestion';

/** The posts of the member's current channel, and what can be done with the one that was chosen last. */
export function usePostManagement() {
  const { t } = useTranslation();
  const { addToast } = useToast();
  const { navigation } = useStackNavigation();
  const bottomSheetRef = useRef<SheetHandle>(null);
  const [channelId] = useState(() => useUserStore.getState().channel?.channelId ?? '');
  const [sort, setSort] = useState<PostSort>('recently');
  const [chosen, setChosen] = useState<CommunityPost>();
  const [isAlert, setIsAlert] = useState(false);
  const [kind, setKind] = useState<PostQuestion>('pin');
  const query = useGetChannelPost({ channelId, limit: 10, page: 1, sort });
  const pages = query.data?.pages;
  const posts = pages?.[0]?.totalCnt ? pages.flatMap(({ communityPosts }) => communityPosts) : [];
  const isAnotherPinnedPost = Boolean(posts[0]?.isFixed) && posts[0]?.postIdx !== chosen?.postIdx;

  // After a lost answer only the server knows whether the post has changed.
  const onSettled = invalidate('channel-post');
  const { mutate: deletePost } = useDeletePostById({
    onSuccess(...answer) {
      showPostRemoval(...answer);
      addToast({ message: t('channeledit.toastDeletePostText') });
    },
    onError: logFailure('deletePost error'),
    onSettled,
  });
  const { mutate: editPost } = useEditPost({
    onSuccess: (_, { isFixed }) =>
      void addToast({ message: t(isFixed ? 'channeledit.toastPinPostText' : 'channeledit.toastUnPinPostText') }),
    onError: logFailure('editPost error'),
    onSettled,
  });

  const ask = (question: PostQuestion) => () => {
    bottomSheetRef.current?.close();
    setKind(question);
    setIsAlert(true);
  };

  const postControlList: SheetRow[] = [
    {
      leftIcon: IcoStreamingEdit,
      text: t('channeledit.postManagementBottomSheetListItemEditPost'),
      onPress() {
        bottomSheetRef.current?.close();
        if (chosen) navigation.navigate(DirectRoutes.CHANNEL_POST_EDIT, { isAnotherPinnedPost, data: chosen });
      },
    },
    {
      leftIcon: IcoTrash,
      text: t('channeledit.postManagementBottomSheetListItemDeletePost'),
      onPress: ask('delete'),
    },
    {
      leftIcon: IcoPushPin,
      text: t(
        chosen?.isFixed
          ? 'channeledit.postManagementBottomSheetListItemUnPinPost'
          : 'channeledit.postManagementBottomSheetListItemPinPost',
      ),
      onPress: ask('pin'),
    },
  ];

  const { title, desc } = toPostQuestion(kind, Boolean(chosen?.isFixed), isAnotherPinnedPost);

  return {
    sort,
    setSort,
    postControlList,
    isAlert,
    setIsAlert,
    alertProp: {
      title: t(title),
      desc: t(desc),
      onConfirm() {
        if (!chosen) return;
        if (kind === 'delete') deletePost(chosen.postIdx);
        else editPost({ postIdx: chosen.postIdx, isFixed: !chosen.isFixed });
      },
    },
    /** Undefined until the server has answered; an empty list means that the channel has no posts. */
    mutatedPosts:
      pages &&
      posts.map((post) => ({
        ...post,
        isImg: Boolean(post.attachImgLink),
        onClick() {
          setChosen(post);
          bottomSheetRef.current?.present();
        },
      })),
    query,
    isLoading: query.isLoading,
    onEndReached: useNextPage(query),
    bottomSheetRef,
  };
}
