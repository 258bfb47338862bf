import { useGetFollowCategoryInfiniteQuery } from '@/api/queries/categories';
import { BasicContainer } from '@/components/containers/BasicContainer';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { useInsets } from '@/stores/useDeviceStyleStore';
import { CategoryGrid } from '../components/CategoryGrid';
import { ScreenHeader } from '../components/ScreenHeader';

/** All categories that the member follows. */
export function HomeFollowingCategoryScreen() {
  const { header } = useStackNavigation<'category-list'>().route.params;
  return (
    <BasicContainer bottomInset={false}>
      <ScreenHeader title={header} />
      <CategoryGrid query={useGetFollowCategoryInfiniteQuery({ limit: 10 })} bottomInset={useInsets().bottom} />
    </BasicContainer>
  );
}
