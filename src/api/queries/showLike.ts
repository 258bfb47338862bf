import type { MutationFunctionContext } from '@tanstack/react-query';
import type { LoadedRecord, RecordList } from './changeRecord';
import { changeRecord } from './changeRecord';

/** A paged list whose records can be liked, with the field that holds the member's own like. */
export type LikedList<Page> = {
  [Name in keyof Page]: Page[Name] extends (infer Item)[]
    ? { name: string; records: Name; idx: keyof Item; isLiked: keyof Item }
    : never;
}[keyof Page];

/** For `onSuccess`: shows an answered like in the loaded pages. */
export const showLike =
  (isLike: boolean, ...lists: (RecordList & { isLiked: string })[]) =>
  (_data: unknown, liked: number | LoadedRecord, _kept: unknown, { client }: MutationFunctionContext) => {
    for (const { isLiked, ...list } of lists) {
      changeRecord(client, list, typeof liked === 'number' ? liked : liked[list.idx], (record) =>
        Boolean(record[isLiked]) === isLike
          ? record
          : { ...record, [isLiked]: isLike, likeCnt: Number(record.likeCnt ?? 0) + (isLike ? 1 : -1) },
      );
    }
  };
