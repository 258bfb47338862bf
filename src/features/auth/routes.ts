import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { DirectRoutes } from '@/navigation/routes';
import type { ScreenTable } from '@/navigation/ScreenTable';

/** Opens like a dialog, which only its own buttons close. */
const rising: NativeStackNavigationOptions = { animation: 'slide_from_bottom', gestureEnabled: false };

/** Signing in and up, a forgotten password, and accounts that can't be used. */
export const authRoutes: ScreenTable = {
  [DirectRoutes.AUTH]: {
    load: () => import('./screens/AuthScreen').then((file) => file.AuthScreen),
    options: rising,
  },
  [DirectRoutes.AUTH_SUBMIT]: {
    load: () => import('./screens/AuthSubmitScreen').then((file) => file.AuthSubmitScreen),
  },
  [DirectRoutes.BIRTH]: { load: () => import('./screens/EmailSignUpBirth').then((file) => file.EmailSignUpBirth) },
  [DirectRoutes.EMAIL_SIGNUP]: {
    load: () => import('./screens/EmailSignUpCertification').then((file) => file.EmailSignUpCertification),
  },
  [DirectRoutes.PW_SIGNUP]: {
    load: () => import('./screens/EmailSignUpPassword').then((file) => file.EmailSignUpPassword),
  },
  [DirectRoutes.CHANNEL_SIGNUP]: {
    load: () => import('./screens/EmailSignUpChannelNickname').then((file) => file.EmailSignUpChannelNickname),
  },
  [DirectRoutes.ACCOUNT_USED]: {
    load: () => import('./screens/AccountUsed').then((file) => file.AccountUsed),
    options: rising,
  },
  [DirectRoutes.ACCOUNT_LEAVED]: {
    load: () => import('./screens/AccountLeaved').then((file) => file.AccountLeaved),
    options: rising,
  },
  [DirectRoutes.ACCOUNT_BLOCK]: {
    load: () => import('./screens/AccountBlock').then((file) => file.AccountBlock),
    options: rising,
  },
  [DirectRoutes.EMAIL_FORGETPW]: { load: () => import('./screens/ForgetPwEmail').then((file) => file.ForgetPwEmail) },
  [DirectRoutes.OTP_FORGETPW]: { load: () => import('./screens/ForgetPwOtp').then((file) => file.ForgetPwOtp) },
  [DirectRoutes.PW_FORGETPW]: { load: () => import('./screens/ForgetPwPw').then((file) => file.ForgetPwPw) },
};
