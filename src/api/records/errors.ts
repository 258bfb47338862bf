/** The body of every reply outside 200 to 299. */
export interface ApiErrorBody {
  /** A family prefix and digits: "API" sign-in state, "MEM" member, "CHA" channel, "STR" stream, "VOD" video, "ITE" items. */
  code: string;
  /** Repeats the HTTP status. */
  statusCode: number;
  /** A text for the person, in the language of the request's `lang` header. */
  message: string;
  /** With "MEM10029" the JSON text of an `AccountSuspension`; with the refusals of social accounts a record with `email`. */
  data?: unknown;
}
