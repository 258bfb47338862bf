import { act, renderHook } from '@testing-library/react';
import type { CategoryInfo } from '@/api/records/category';
import { useCategoryStore } from '@/stores/useCategoryStore';
import { useInputSearchCategory } from './useInputSearchCategory';

const [music, cooking] = ['Music', 'Cooking'].map((name, index) => ({ idx: index + 1, name }) as CategoryInfo);

it('gives a clip the category that its field shows', () => {
  jest.useFakeTimers();
  useCategoryStore.getState().setAllCategories([music!, cooking!]);
  const { result, rerender } = renderHook(useInputSearchCategory, { initialProps: { categoryIdx: 0, categoryName: '' } });
  const show = () => [result.current.inputValueSearchCategory, result.current.category?.idx];
  const type = (text: string) => {
    act(() => result.current.onDebounceChangeValueSearchCategory({ nativeEvent: { text } } as never));
    act(() => jest.advanceTimersByTime(300));
  };
  rerender({ categoryIdx: 1, categoryName: 'Music' });
  expect(show()).toEqual(['Music', 1]);

  type('COOK');
  expect(result.current.suggestions).toEqual([cooking]);
  act(result.current.onBlurSearchCategory);
  expect(show()).toEqual(['Music', 1]);

  type('ing');
  act(() => result.current.onPickCategory(cooking!));
  expect([...show(), result.current.suggestions]).toEqual(['Cooking', 2, []]);
  act(result.current.onResetSearchCategory);
  expect(show()).toEqual(['Music', 1]);

  rerender({ categoryIdx: 99, categoryName: 'Gone' });
  expect(show()).toEqual(['Gone', undefined]);
});
