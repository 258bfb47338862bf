import { useCallback } from 'react';
import { useCheckLogin } from '@/navigation/useCheckLogin';
import { useStackNavigation } from '@/navigation/useStackNavigation';

interface MemberAction {
  onLogin: () => void;
  /** What a guest's press does after the sign-in; by default `onLogin`. */
  onSuccessAuth?: () => void;
  /** Closes what lies above the page before the sign-in opens. */
  onNonLogin?: () => void;
}

/** Lets members through. Guests sign in first and come back to this very page. */
export function useChannelLogin() {
  const { route } = useStackNavigation<'channel-detail'>();
  const { onCheckLogin } = useCheckLogin();
  return useCallback(
    ({ onLogin, onSuccessAuth = onLogin, onNonLogin }: MemberAction) =>
      onCheckLogin({ onLogin, onNonLogin, destRoute: route, onSuccessAuth }),
    [onCheckLogin, route],
  );
}
