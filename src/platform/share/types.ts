interface Shared {
  title: string;
  url: string;
  /** Called when the link has gone to a known place; not every system tells. */
  callback?: () => void;
}

/** Hands a link to the system's share sheet. Never rejects. */
export type OnShare = (shared: Shared) => Promise<void>;
