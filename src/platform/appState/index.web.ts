import { subscribeWithSelector } from 'zustand/middleware';
import { createStore } from 'zustand/vanilla';
import { phone } from '../browser/phone';
import type { AppStateName, AppStateService } from './types';

/** Nobody has left the played phone whose tab is hidden: its application is still in front, and only not to be seen. */
const read = (): AppStateName => {
  const { appState: state } = phone.getState();
  return state === 'active' && document.visibilityState === 'hidden' ? 'inactive' : state;
};

const current = createStore(subscribeWithSelector(() => ({ state: read() })));
const update = () => current.setState({ state: read() });

document.addEventListener('visibilitychange', update);
phone.subscribe(update);

export const appState: AppStateService = {
  get: () => current.getState().state,
  addListener: (listener) => current.subscribe(({ state }) => state, listener),
};
