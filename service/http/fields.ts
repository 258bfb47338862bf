import { Refusal } from '../world/Refusal';

const unfit = Symbol('unfit');

/** Reads one field that a client sent. */
type Field<Value> = (sent: unknown) => Value | typeof unfit;

type Values<Fields> = { [name in keyof Fields]: Fields[name] extends Field<infer Value> ? Value : never };

/**
 * Takes the named fields out of a body, a query or a path, each in its type, and refuses a request that lacks one:
 * `const { channelId, isNotifyBan } = read(request.body, { channelId: text, isNotifyBan: flag })`. Optional fields that
 * were not sent are not there, so the result can be laid over a record.
 */
export function read<Fields extends Record<string, Field<unknown>>>(sent: unknown, fields: Fields): Values<Fields> {
  const record = (sent ?? {}) as Record<string, unknown>;
  const values = Object.entries(fields).map(([name, field]) => {
    const value = field(record[name]);
    if (value === unfit) throw new Refusal('API1000', { field: name });
    return [name, value];
  });
  return Object.fromEntries(values.filter(([, value]) => value !== undefined));
}

export const text: Field<string> = (sent) => (typeof sent === 'string' ? sent : unfit);

/** A text of at least one character, be it a blank, and at most so many. */
export const typed =
  (limit: number): Field<string> =>
  (sent) =>
    typeof sent === 'string' && sent && sent.length <= limit ? sent : unfit;

/** A text of at most so many characters, not all of them blanks. */
export const written =
  (limit: number): Field<string> =>
  (sent) =>
    typeof sent === 'string' && sent.trim() ? typed(limit)(sent) : unfit;

/** Paths, queries and forms carry numbers as text. */
export const number: Field<number> = (sent) => {
  if (typeof sent !== 'number' && (typeof sent !== 'string' || !sent.trim())) return unfit;
  return Number.isFinite(Number(sent)) ? Number(sent) : unfit;
};

export const flag: Field<boolean> = (sent) => {
  if (sent === true || sent === 'true') return true;
  return sent === false || sent === 'false' ? false : unfit;
};

export const oneOf =
  <Value extends string>(...values: Value[]): Field<Value> =>
  (sent) =>
    values.find((value) => value === sent) ?? unfit;

/** A record with fields of its own. */
export const group =
  <Fields extends Record<string, Field<unknown>>>(fields: Fields): Field<Values<Fields>> =>
  (sent) =>
    read(sent, fields);

/** A field that may be missing. What is there must still be right. */
export const optional =
  <Value>(field: Field<Value>): Field<Value | undefined> =>
  (sent) =>
    sent === undefined ? undefined : field(sent);

/** A field with a value of its own for requests that leave it out or empty. */
export const otherwise =
  <Value>(field: Field<Value>, value: Value): Field<Value> =>
  (sent) =>
    sent === undefined || sent === '' ? value : field(sent);
