import { hashKey, useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { generateLangCode } from '@/i18n/localeMap';
import { useLocaleStore } from '@/i18n/useLocaleStore';
import type { SortOption } from '../sheets/BottomSheetSort';
import { useBottomSheetLanguageTag } from '../sheets/useBottomSheetLanguageTag';
import { useBottomSheetSort } from '../sheets/useBottomSheetSort';

/** Opens one of the sheets, and shows what was chosen there. */
export interface FilterButton {
  key: 'language' | 'sort' | 'dateRange';
  value: string;
  badge?: string;
  onPress: () => void;
}

interface Filterable {
  languageCodeList?: string;
  sort?: string;
  dateRange?: string;
}

interface ListFilters<Params extends Filterable> {
  /** The first part of the key of each query that the filters are for. */
  queryNames: string[];
  /** What the list asks for at first. Unless it names languages, they are those that are stored. */
  start: Params;
  /** The orders to choose from, and below, the ages of videos. Without any there is no button. */
  sorts?: SortOption<NonNullable<Params['sort']>>[];
  dateRanges?: SortOption<NonNullable<Params['dateRange']>>[];
  /** A change also fetches the lists of the same name anew that other screens show. */
  refreshesOthers?: boolean;
}

/**
 * The parameters that a list is fetched with, and the buttons and sheets that change them. A new choice makes a new
 * list, from page 1; the same choice again fetches the present pages anew. The caller places the buttons, and the
 * sheets after the list.
 */
export function useListFilters<Params extends Filterable>({
  queryNames,
  start,
  sorts = [],
  dateRanges = [],
  refreshesOthers = false,
}: ListFilters<Params>) {
  const { t } = useTranslation();
  const client = useQueryClient();
  const [params, setParams] = useState<Params>(() => ({
    languageCodeList: generateLangCode(useLocaleStore.getState().broadcastLanguageList),
    ...start,
  }));
  const change = (changes: Partial<Params>) => {
    const changed = { ...params, ...changes };
    setParams(changed);
    for (const name of queryNames) {
      void client.invalidateQueries({ queryKey: [name, changed] });
      if (!refreshesOthers) continue;
      const own = hashKey([name, params]);
      void client.invalidateQueries({ queryKey: [name], predicate: ({ queryHash }) => queryHash !== own });
    }
  };

  const { refBottomSheetLanguageTag, languageList, renderBottomSheetLanguageTag } = useBottomSheetLanguageTag({
    languageCodeList: params.languageCodeList,
    onLangSaveCallback: (languageCodeList) => change({ languageCodeList } as Partial<Params>),
  });
  const sort = useBottomSheetSort({
    sortOption: sorts,
    onSortChangeCallback: (sort) => change({ sort } as Partial<Params>),
  });
  const dateRange = useBottomSheetSort({
    sortOption: dateRanges,
    onSortChangeCallback: (dateRange) => change({ dateRange } as Partial<Params>),
  });

  const toButton = (
    key: FilterButton['key'],
    { checkedLabel = '', refBottomSheetSort }: Pick<typeof sort, 'checkedLabel' | 'refBottomSheetSort'>,
  ): FilterButton => ({ key, value: checkedLabel, onPress: () => refBottomSheetSort.current?.present() });
  const buttons: FilterButton[] = [
    {
      key: 'language',
      value: t('common.language'),
      badge: String(languageList.filter(({ value }) => value).length),
      onPress: () => refBottomSheetLanguageTag.current?.present(),
    },
    ...(sorts.length ? [toButton('sort', sort)] : []),
    ...(dateRanges.length ? [toButton('dateRange', dateRange)] : []),
  ];

  return {
    params,
    change,
    buttons,
    renderSheets: () => (
      <>
        {renderBottomSheetLanguageTag()}
        {sorts.length > 0 && sort.renderBottomSheetSort()}
        {dateRanges.length > 0 && dateRange.renderBottomSheetSort()}
      </>
    ),
  };
}
