import type { Instance, RequestSettings } from './createInstance';

/**
 * The verbs over an instance. Each resolves with the whole response, whose `data` is the parsed body, and rejects with
 * an `ApiError`, or with an error that has no `code` when no answer came.
 */
export const createApi = ({ request }: Instance) => ({
  get: <Body>(path: string, settings?: RequestSettings) => request<Body>('GET', path, undefined, settings),
  post: <Body>(path: string, body: object = {}, settings?: RequestSettings) =>
    request<Body | undefined>('POST', path, body, settings),
  patch: <Body>(path: string, body: object = {}, settings?: RequestSettings) =>
    request<Body | undefined>('PATCH', path, body, settings),
  put: <Body>(path: string, body: object = {}, settings?: RequestSettings) =>
    request<Body | undefined>('PUT', path, body, settings),
  /** Many removals name what they remove in a body. */
  delete: <Body>(path: string, body?: object, settings?: RequestSettings) =>
    request<Body | undefined>('DELETE', path, body, settings),
});
