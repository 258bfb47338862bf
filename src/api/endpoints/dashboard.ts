import { Api } from '../http/Api';
import type { StreamServiceTerms } from '../records/stream';
import { endpoints } from './endpoints';

const TERMS = '/channel/dashboard/stream-service-terms';

/** The terms of streaming, as the dashboard of a channel asks for them. */
export const dashboard = {
  ...endpoints({ GetStreamServiceTermsApi: () => Api.get<StreamServiceTerms>(TERMS) }),
  /** Gives the whole response, not its body alone. */
  PostStreamServiceTermsAcceptApi: () => Api.post(TERMS),
};
