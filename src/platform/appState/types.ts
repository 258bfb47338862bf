/**
 * "inactive" lies between the two others: on iOS a call comes in, or the running applications are shown; in a browser
 * another page is shown. Android phones don't know it.
 */
export type AppStateName = 'active' | 'inactive' | 'background';

export interface AppStateService {
  get(): AppStateName;
  /** Called with each new state. Returns the removal of the listener. */
  addListener(listener: (state: AppStateName) => void): () => void;
}
