import { useAllCategories } from './useAllCategories';

/** The category behind an index that a stream or a channel names, if there is one. */
export const useGetCategoryCode = (idx?: number) => ({
  category: useAllCategories().find((category) => category.idx === idx),
});
