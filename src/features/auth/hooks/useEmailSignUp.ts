import { useScreenFocus } from '@/hooks/useScreenFocus';
import { useEmailProof } from '../useEmailProof';
import { useSignupNavigate } from './useSignupNavigate';

/** The step that proves the address of a new member by a code. */
export function useEmailSignUp() {
  const { onExpireSignupSession, onNextStep } = useSignupNavigate();
  const proof = useEmailProof({
    type: 'sign-up',
    onProven: (email) => onNextStep('email', email, (message) => proof.refuseEmail(message)),
  });
  useScreenFocus({ onBlur: proof.forgetCode });

  return {
    ...proof,
    onVerifyEmailSubmit: async () => {
      if (!onExpireSignupSession(proof.refuseEmail)) await proof.onVerifyEmailSubmit();
    },
  };
}
