import { DirectRoutes } from '@/navigation/routes';

/** Counted from the last look at the birth step, in milliseconds. */
const SESSION_LENGTH = 20 * 60_000;

export const isSessionOver = (startedAt: number | null, now: number) =>
  startedAt !== null && now - startedAt >= SESSION_LENGTH;

const steps = ['birthday', 'email', 'password'] as const;

/** What a step brings, under the name that the store has for it. */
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
