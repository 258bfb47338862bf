/** "inactive" is an iOS state between the two others: a call comes in, or the running applications are shown. */
export type AppStateName = 'active' | 'inactive' | 'background';

export interface AppStateService {
  get(): AppStateName;
  /** Called with each new state. Returns the removal of the listener. */
  addListener(listener: (state: AppStateName) => void): () => void;
}
