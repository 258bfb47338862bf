import { DirectRoutes } from '@/navigation/routes';

/** How long a sign-up may take, in milliseconds since its first step was last shown. */
const SESSION_LENGTH = 20 * 60_000;

export const isSessionOver = (startedAt: number | null, now: number) =>
  startedAt !== null && now - startedAt >= SESSION_LENGTH;

const steps = ['birthday', 'email', 'password'] as const;

/** The value that a step of the sign-up brings, named as in `useAuthStore`. */
export type StepResult = (typeof steps)[number];

interface SignUpKind {
  isSns: boolean;
  hasEmailFromSns: boolean;
}

/** The step that follows. A sign-up through a provider needs no password, and no address where the provider gave one. */
export function toNextStep(done: StepResult, { isSns, hasEmailFromSns }: SignUpKind) {
  const own = [DirectRoutes.EMAIL_SIGNUP, DirectRoutes.PW_SIGNUP].slice(0, isSns ? (hasEmailFromSns ? 0 : 1) : 2);
  return own[steps.indexOf(done)] ?? DirectRoutes.CHANNEL_SIGNUP;
}
