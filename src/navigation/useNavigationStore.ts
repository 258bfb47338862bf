import type { Route } from '@react-navigation/native';
import { create } from 'zustand';
import type { RouteParams } from './params';
import type { RouteName } from './routes';

/** Where a sign-in leads: a route's name, or the focused route's own record, which brings that very screen back. */
export type Destination = RouteName | Route<string>;

/** What happens after a sign-in that an action asked for. */
export interface AfterSignIn {
  destRoute?: Destination;
  paramsRoute?: RouteParams;
  onSuccessAuth?: () => void;
}

interface NavigationState extends AfterSignIn {
  /** "close": the sign-in completion goes back instead of moving to a destination. */
  returnRouterPath: string | null;
  setReturnRouterPath: (path: string | null) => void;
  setResetReturnRouterPath: () => void;
  setHandleAuthSuccessStore: (continuation: AfterSignIn) => void;
  resetSuccessAuthStore: () => void;
}

export const useNavigationStore = create<NavigationState>()((set) => ({
  returnRouterPath: null,
  destRoute: undefined,
  paramsRoute: undefined,
  onSuccessAuth: undefined,
  setReturnRouterPath: (returnRouterPath) => set({ returnRouterPath }),
  setResetReturnRouterPath: () => set({ returnRouterPath: null }),
  setHandleAuthSuccessStore: (continuation) => set(continuation),
  resetSuccessAuthStore: () => set({ destRoute: undefined, paramsRoute: undefined, onSuccessAuth: undefined }),
}));
