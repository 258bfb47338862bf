import { useEffect } from 'react';
import { useSdkStore } from '@/features/chat/useSdkStore';
import { useGetCategoryCode } from '@/hooks/categories/useGetCategoryCode';
import { useLiveInfoStore } from '@/stores/useLiveInfoStore';

/** Keeps the stream's category and tags in the store. A change reaches the chat relay before the server's records. */
export function useLiveCategory() {
  const announced = useSdkStore((state) => state.channelOption.categoryIdx);
  const known = useLiveInfoStore((state) => state.categoryIdx);
  const languageTag = useLiveInfoStore((state) => state.languageTag);
  const { category } = useGetCategoryCode(announced ?? known);

  useEffect(() => {
    const { updateLiveInfo } = useLiveInfoStore.getState();
    if (category?.name) updateLiveInfo('categoryName', category.name);
    if (category?.categoryTagList && languageTag) {
      updateLiveInfo('categoryTagList', [{ idx: -1, name: languageTag }, ...category.categoryTagList]);
    }
  }, [category, languageTag]);
}
