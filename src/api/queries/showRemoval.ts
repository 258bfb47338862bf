import type { MutationFunctionContext } from '@tanstack/react-query';
import type { RecordList } from './changeRecord';
import { changeRecord } from './changeRecord';

/** For `onSuccess`: takes what has been deleted out of the loaded pages, so that nobody deletes it again. */
export const showRemoval =
  (...lists: RecordList[]) =>
  (_data: unknown, removed: number, _kept: unknown, { client }: MutationFunctionContext) =>
    lists.forEach((list) => changeRecord(client, list, removed, () => undefined));
