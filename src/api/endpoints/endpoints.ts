import type { HttpResponse } from '../http/createInstance';

type Requests = Record<string, (...given: never[]) => Promise<HttpResponse<unknown>>>;

type Operations<Group extends Requests> = {
  [Name in keyof Group]: (...given: Parameters<Group[Name]>) => Promise<Awaited<ReturnType<Group[Name]>>['data']>;
};

/** A group of operations, of which each sends its one request and resolves with the body of the reply. */
export function endpoints<Group extends Requests>(requests: Group): Operations<Group> {
  const toOperation = (send: Requests[string]) => async (...given: never[]) => (await send(...given)).data;
  const operations = Object.entries(requests).map(([name, send]) => [name, toOperation(send)]);
  return Object.fromEntries(operations);
}
