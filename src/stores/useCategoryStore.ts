import { create } from 'zustand';
import { useShallow } from 'zustand/react/shallow';
import type { CategoryInfo } from '@/api/records/category';

interface CategoryState {
  allCategories: CategoryInfo[];
  /** The last attempt to fetch the categories has failed. */
  isMissing: boolean;
  setAllCategories: (allCategories: CategoryInfo[]) => void;
}

/** Views read it through `useAllCategories` and `useGetCategoryCode`, which fetch what is missing. */
export const useCategoryStore = create<CategoryState>()((set) => ({
  allCategories: [],
  isMissing: false,
  setAllCategories: (allCategories) => set({ allCategories, isMissing: false }),
}));

export const useCategoryAction = () =>
  useCategoryStore(useShallow(({ setAllCategories }) => ({ setAllCategories })));
