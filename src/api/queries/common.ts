import { useQuery } from '@tanstack/react-query';
import { Common } from '../endpoints/Common';
import { Fcm } from '../endpoints/Fcm';
import { createMutation } from './createMutation';

export const useGetCharacterLanguageQuery = () =>
  useQuery({ queryKey: ['common-character-language'], queryFn: () => Common.getUiLanguage() });

export const useGetRegionQuery = () => useQuery({ queryKey: ['common-region'], queryFn: () => Common.getRegion() });

export const useGetGeoipInfoQuery = () =>
  useQuery({ queryKey: ['common-geoip-info'], queryFn: () => Common.getGeoipInfo() });

export const usePostFcmToken = createMutation(Fcm.postFcmToken, { retry: 5 });
