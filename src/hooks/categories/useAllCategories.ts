import { useEffect } from 'react';
import type { CategoryInfo } from '@/api/records/category';
import { useCategoryStore } from '@/stores/useCategoryStore';
import { loadCategories } from './loadCategories';

/** All categories, which the start of the application brings. If it couldn't, each view that needs them tries again. */
export function useAllCategories(): CategoryInfo[] {
  useEffect(() => {
    if (useCategoryStore.getState().isMissing) void loadCategories();
  }, []);
  return useCategoryStore(({ allCategories }) => allCategories);
}
