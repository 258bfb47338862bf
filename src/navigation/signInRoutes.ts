import type { NavigationState, ParamListBase, PartialRoute, Route } from '@react-navigation/native';
import { resetTo } from './resetTo';
import { DirectRoutes } from './routes';

/** The screens of signing in, signing up and a forgotten password. */
export const signInRoutes: string[] = [
  DirectRoutes.AUTH,
  DirectRoutes.AUTH_SUBMIT,
  DirectRoutes.BIRTH,
  DirectRoutes.EMAIL_SIGNUP,
  DirectRoutes.PW_SIGNUP,
  DirectRoutes.CHANNEL_SIGNUP,
  DirectRoutes.ACCOUNT_USED,
  DirectRoutes.ACCOUNT_LEAVED,
  DirectRoutes.ACCOUNT_BLOCK,
  DirectRoutes.EMAIL_FORGETPW,
  DirectRoutes.OTP_FORGETPW,
  DirectRoutes.PW_FORGETPW,
];

/** A member who has forgotten the password comes from the screen that asks for it, which is of no use afterwards. */
const toLeave = [...signInRoutes, DirectRoutes.ACCOUNT_PASSWORD_CHECK];

/** Opens a screen in the place of all those of the sign-in, so that Back leads to where it began. */
export const leaveSignInFor = (route: PartialRoute<Route<string>>) => (state: NavigationState<ParamListBase>) =>
  resetTo(state, [...state.routes.filter(({ name }) => !toLeave.includes(name)), route]);
