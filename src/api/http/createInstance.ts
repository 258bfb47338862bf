import { LocaleInfo } from '@/i18n/LocaleInfo';
import { getSelectedLanguage, getSelectedRegion } from '@/i18n/selectedLocale';
import { localeStoreRead } from '@/i18n/useLocaleStore';
import { DeviceInfo } from '@/platform/device';
import type { ApiErrorBody } from '../records/errors';
import { isOwnServer, toAddress } from './address';
import { ApiError } from './ApiError';

type Method = 'GET' | 'POST' | 'PATCH' | 'PUT' | 'DELETE';

export interface RequestSettings {
  /** Becomes the query. */
  params?: object;
  /** Headers added to the instance's own, or in their place. */
  headers?: Record<string, string>;
  signal?: AbortSignal;
}

export interface HttpResponse<Body> {
  status: number;
  /** The parsed JSON of the reply. */
  data: Body;
}

export interface Instance {
  /** Sent with every request to the server. Players and the chat read them too, for requests of their own. */
  headers: { lang?: string; 'region-code'?: string; 'User-Agent'?: string; 'client-id'?: string };
  request<Body>(method: Method, path: string, body?: object, settings?: RequestSettings): Promise<HttpResponse<Body>>;
}

/** The way to the server. Whoever hands in `getToken` sends it along with every request. */
export function createInstance(getToken?: () => Promise<string | null>): Instance {
  const headers: Instance['headers'] = { lang: LocaleInfo.getLanguage(), 'region-code': LocaleInfo.getRegion() };
  /** The first requests wait for the language and region that were chosen before this start. */
  const localeRestored = localeStoreRead.then(() => {
    headers.lang = getSelectedLanguage();
    headers['region-code'] = getSelectedRegion();
  });

  const introduce = async () => {
    await localeRestored;
    headers['client-id'] ||= await DeviceInfo.deviceId;
    const token = await getToken?.();
    return { ...headers, Authorization: token ? `Bearer ${token}` : undefined };
  };

  return {
    headers,
    async request<Body>(method: Method, path: string, body?: object, settings: RequestSettings = {}) {
      const address = toAddress(path, settings.params);
      const isForm = body instanceof FormData;
      const allHeaders = {
        'Content-Type': body && !isForm ? 'application/json' : undefined,
        ...(isOwnServer(address) && (await introduce())),
        ...settings.headers,
      };
      const response = await fetch(address, {
        method,
        signal: settings.signal,
        headers: Object.entries(allHeaders).filter((header): header is [string, string] => !!header[1]),
        body: isForm ? body : body && JSON.stringify(body),
      });
      if (!response.ok) throw await toError(`${method} ${path.split('?')[0]}`, response);
      const text = await response.text();
      return { status: response.status, data: (text ? JSON.parse(text) : undefined) as Body };
    },
  };
}

/** What stands between the application and the server may answer too, with a page of its own. */
export async function toError(request: string, response: Response): Promise<Error> {
  const body: Partial<ApiErrorBody> | undefined = await response.json().catch(() => undefined);
  return body?.code ? new ApiError(request, body as ApiErrorBody) : new Error(`${request}: ${response.status}`);
}
