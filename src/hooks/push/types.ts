/** The data of a push message as the server sends them: texts, whatever they mean. */
export interface PushPayload {
  /** What the message tells of: a number, as text. */
  code: string;
  /** JSON text of a record with `channelName` and `broadTitle`. */
  params: string;
  /** The channel that a press opens. */
  sender: string;
  receiver: string;
}
