import type { Ref } from 'react';
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { TextInput } from 'react-native';
import { useGetCategoryInfiniteQuery } from '@/api/queries/categories';
import type { CategoryInfo } from '@/api/records/category';
import { EmptyAnswer } from '@/components/empty/EmptyAnswer';
import { InputSheet } from '@/components/sheets/InputSheet';
import type { SheetHandle } from '@/components/sheets/Sheet';
import { SheetList } from '@/components/sheets/SheetList';
import { useSheetSides } from '@/components/sheets/useSheetSides';
import { InputBox } from '@/design/inputs/InputBox';
import { BottomSheetListItem } from '@/design/rows/BottomSheetListItem';
import { useNextPage } from '@/hooks/lists/useNextPage';
import { focusInput } from '@/platform/focus';
import { useDeviceStyleStore } from '@/stores/useDeviceStyleStore';

interface CategoriesProps {
  selectCategory: CategoryInfo;
  onChangeCategorySelet: (category: CategoryInfo) => void;
}

/** Mounted while the sheet is open. */
function Categories({
  selectCategory,
  onChangeCategorySelet,
  heightBelowWindow,
}: CategoriesProps & { heightBelowWindow: number }) {
  const { t } = useTranslation();
  const [keyword, setKeyword] = useState('');
  const input = useRef<TextInput>(null);
  useEffect(() => focusInput(input.current), []);
  const categories = useGetCategoryInfiniteQuery({ limit: 15, page: 1, keyword });
  const placeholder = t('broadcast.bottomSheetCategoryInfoEditInputPlaceholder');
  return (
    <SheetList
      title={t('broadcast.bottomSheetCategoryInfoEditTitle')}
      search={
        <InputBox
          inputRef={input}
          bottmSheetMode
          size="48"
          aria-label={placeholder}
          placeholder={placeholder}
          returnKeyType="search"
          value={keyword}
          onChangeText={setKeyword}
          onClear={() => setKeyword('')}
        />
      }
      searchedText={keyword}
      rows={categories.data?.pages.flatMap(({ categoryList }) => categoryList ?? [])}
      keyOf={({ idx }) => idx}
      renderRow={(category) => (
        <BottomSheetListItem
          label={category.name}
          showCheckIcon
          selected={category.idx === selectCategory.idx}
          onPress={() => onChangeCategorySelet(category)}
        />
      )}
      empty={<EmptyAnswer query={categories} text={t('broadcast.bottomSheetCategoryInfoEditNoDataGuideText')} />}
      onEndReached={useNextPage(categories)}
      heightBelowWindow={heightBelowWindow}
      sidePadding={0}
    />
  );
}

/** Finds the stream's category by its name. */
export function BottomSheetBcCategoryEdit({ ref, ...choice }: CategoriesProps & { ref?: Ref<SheetHandle> }) {
  const horizontalMode = useDeviceStyleStore((state) => state.horizontalMode);
  const sides = useSheetSides();
  return (
    <InputSheet ref={ref} style={sides} shares={horizontalMode ? [90, 100] : [80, 90]}>
      {(heightBelowWindow) => <Categories {...choice} heightBelowWindow={heightBelowWindow} />}
    </InputSheet>
  );
}
