import { MainApi } from '@/api/endpoints/MainApi';
import type { Paging } from '@/api/endpoints/Paging';

/** A request that can be made `ahead` of whoever needs its answer: the next call then gets that answer. */
function withHeadStart<Params extends unknown[], Answer>(ask: (...params: Params) => Promise<Answer>) {
  let early: Promise<Answer> | undefined;
  const request = (...params: Params) => {
    const answer = early ?? ask(...params);
    early = undefined;
    return answer;
  };
  const ahead = (...params: Params) => {
    early = ask(...params);
    early.catch(() => undefined);
  };
  return Object.assign(request, { ahead });
}

export const getTopThumbnail = withHeadStart(MainApi.getTopThumbnail);
export const getCuration = withHeadStart(MainApi.getCuration);

export const firstSections: Paging = { limit: 10, page: 1 };

/** Asks for Home's content early, while the application is still being built. */
export function askForHome() {
  getTopThumbnail.ahead();
  getCuration.ahead(firstSections);
}
