import { useQuery } from '@tanstack/react-query';
import { Common } from '../endpoints/Common';

export const useGetGeoipInfoQuery = () =>
  useQuery({ queryKey: ['common-geoip-info'], queryFn: () => Common.getGeoipInfo() });
