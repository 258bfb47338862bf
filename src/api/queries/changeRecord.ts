import type { InfiniteData, QueryClient } from '@tanstack/react-query';

/** A paged list: what the keys of its queries begin with, where a page has the records, and which field numbers them. */
export interface RecordList {
  name: string;
  records: string;
  idx: string;
}

export type LoadedRecord = Record<string, unknown>;
type LoadedPage = Record<string, LoadedRecord[]>;

/** Changes a record in the loaded pages, which take a while to be fetched again. One that becomes nothing goes. */
export function changeRecord(
  client: QueryClient,
  { name, records, idx }: RecordList,
  number: unknown,
  change: (record: LoadedRecord) => LoadedRecord | undefined,
) {
  const changePage = (page: LoadedPage) => ({
    ...page,
    [records]: (page[records] ?? []).flatMap((record) => (record[idx] === number ? (change(record) ?? []) : record)),
  });
  const changeAll = (data?: InfiniteData<LoadedPage>) => data && { ...data, pages: data.pages.map(changePage) };
  for (const { queryKey, state } of client.getQueryCache().findAll({ queryKey: [name] })) {
    // The list is as old as it was: another one may have a newer text.
    client.setQueryData(queryKey, changeAll, { updatedAt: state.dataUpdatedAt });
  }
}
