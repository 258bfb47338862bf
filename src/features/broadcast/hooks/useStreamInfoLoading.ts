import { useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import { useGetStreamInfoDetailQuery, useGetStreamLanguageQuery } from '@/api/queries/streams';
import { useSdkStore } from '@/features/chat/useSdkStore';
import { useGetCategoryCode } from '@/hooks/categories/useGetCategoryCode';
import { generateLocaleList } from '@/i18n/localeMap';
import { useLocaleStore } from '@/i18n/useLocaleStore';
import { useBroadcastStore } from '../state/useBroadcastStore';

const store = useBroadcastStore.getState();

/** Fills the studio with what the server knows of the own stream. What it doesn't tell stays as it is. */
export function useStreamInfoLoading(channelId: string) {
  const client = useQueryClient();
  const detail = useGetStreamInfoDetailQuery(channelId);
  const languages = useGetStreamLanguageQuery(true);
  const regionList = useLocaleStore((state) => state.regionList);
  const data = detail.data?.data;
  const { category } = useGetCategoryCode(data?.categoryIdx ?? -1);
  const region = generateLocaleList(regionList).find(({ code }) => code === data?.regionCode);
  const language = languages.data?.languageList.find(({ code }) => code === data?.languageCode);
  const liveStatus = useSdkStore((state) => state.liveStatus);

  useEffect(() => {
    if (data?.title !== undefined) store.setBroadcastTitleInfo(data.title);
    if (data?.isAdult !== undefined) store.setBroadcastIsAdultRestriction(data.isAdult);
    if (data?.streamStartDate !== undefined) store.setBroadStartDate(data.streamStartDate);
  }, [data]);

  useEffect(() => {
    if (category) store.setBroadcastCategoryInfo(category);
  }, [category]);

  useEffect(() => {
    if (region) store.setBroadcastRegionInfo(region);
  }, [region]);

  useEffect(() => {
    if (language) store.setBroadcastLanguageInfo(language);
  }, [language]);

  useEffect(() => {
    if (liveStatus === 'ON') void client.invalidateQueries({ queryKey: ['stream-detail'] });
  }, [client, liveStatus]);

  return { detail, isLoading: detail.isLoading || languages.isLoading };
}
