/** The body of every reply outside 200 to 299. */
export interface ApiErrorBody {
  /** Prefix and digits: "API" sign-in, "MEM" member, "CHA" channel, "STR" stream, "VOD" video, "ITE" items. */
  code: string;
  /** Repeats the HTTP status. */
  statusCode: number;
  /** A text for the person, in the language of the request's `lang` header. */
  message: string;
  /** "MEM10029": the JSON text of an `AccountSuspension`. Refusals of social accounts: a record with `email`. */
  data?: unknown;
}

/** Why a request failed: the server refused, or, without a `code`, no answer came. */
export type ApiFailure = Error & Partial<ApiErrorBody>;
