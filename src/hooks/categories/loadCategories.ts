import { Category } from '@/api/endpoints/Category';
import { useCategoryStore } from '@/stores/useCategoryStore';

let loading: Promise<void> | undefined;

async function load() {
  try {
    const { categoryList = [] } = await Category.getAllCategory({ limit: 100, page: 1 });
    useCategoryStore.getState().setAllCategories(categoryList);
  } catch (error) {
    console.warn('categories', String(error));
    useCategoryStore.setState({ isMissing: true });
  }
}

/** Fetches the list of all categories. Whoever asks while it is on its way waits for the same one. */
export function loadCategories(): Promise<void> {
  loading ??= load().finally(() => (loading = undefined));
  return loading;
}
