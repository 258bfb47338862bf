/**
 * Events known to the whole application by their names. For what must reach a part of the application that can't be
 * imported; state belongs in a store.
 */
export interface ApplicationEventEmitter {
  /** Returns the removal of this listener. */
  addListener<Payload>(name: string, listener: (payload: Payload) => void): () => void;
  /** Removes the listeners of this name, whoever added them. */
  removeAllListeners(name: string): void;
  /** Calls every listener before it returns. */
  emit<Payload>(name: string, payload: Payload): void;
}
