import { create } from 'zustand';
import { useShallow } from 'zustand/react/shallow';
import type { CategoryInfo } from '@/api/records/category';

interface CategoryState {
  allCategories: CategoryInfo[];
  setAllCategories: (allCategories: CategoryInfo[]) => void;
}

export const useCategoryStore = create<CategoryState>()((set) => ({
  allCategories: [],
  setAllCategories: (allCategories) => set({ allCategories }),
}));

export const useCategoryAction = () =>
  useCategoryStore(useShallow(({ setAllCategories }) => ({ setAllCategories })));

/** The category behind an index that a stream or a channel names; none while the list hasn't arrived. */
export const useGetCategoryCode = (idx?: number) => ({
  category: useCategoryStore(({ allCategories }) => allCategories.find((category) => category.idx === idx)),
});
