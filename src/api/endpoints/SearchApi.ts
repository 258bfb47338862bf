import { Api } from '../http/Api';
import type { CategoryHit, ChannelHit, SearchResultPage, StreamHit, VideoHit } from '../records/browse';
import { endpoints } from './endpoints';
import type { Paging } from './Paging';

export interface SearchParams extends Paging {
  searchWord: string;
}

export interface ContentSearchParams extends SearchParams {
  sort?: 'viewer' | 'latest';
  /** Broadcast language codes joined with ","; empty for all. */
  languageCodeList?: string;
  /** "normal" looks for a tag, "none" for a word. */
  tagType?: 'none' | 'normal';
}

const search = <Hit>(kind: string, { searchWord, limit, page, ...filters }: SearchParams) =>
  Api.get<SearchResultPage<Hit>>(`/search/${kind}`, { params: { searchWord, limit, page, ...filters } });

export const SearchApi = endpoints({
  searchChannel: (params: SearchParams) => search<ChannelHit>('channel', params),
  searchStream: (params: ContentSearchParams) => search<StreamHit>('stream', params),
  searchVideo: (params: ContentSearchParams) => search<VideoHit>('video', params),
  searchCategory: (params: SearchParams) => search<CategoryHit>('category', params),
});
