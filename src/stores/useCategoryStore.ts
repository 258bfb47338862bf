import { create } from 'zustand';
import type { CategoryInfo } from '@/api/records/category';

interface CategoryState {
  allCategories: CategoryInfo[];
  /** The start of the application couldn't fetch them. */
  isMissing: boolean;
}

/** Views read it through `useAllCategories` and `useGetCategoryCode`, which fetch what is missing. */
export const useCategoryStore = create<CategoryState>()(() => ({ allCategories: [], isMissing: false }));
