import { apiLevel, osVersion } from '@/platform/system';
import { createApi } from './createApi';
import { createInstance } from './createInstance';

export const unAuthInstance = createInstance();

/** A short "User-Agent", until the start-up has put the whole text together. */
unAuthInstance.headers['User-Agent'] = apiLevel ? String(apiLevel) : osVersion;

/** The anonymous client. */
export const UnAuthApi = createApi(unAuthInstance);
