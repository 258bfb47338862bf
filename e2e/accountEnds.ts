import type { RunningService } from '@service/server';
import { TestClient } from '@service/testClient';
import { DEMO_PASSWORD } from '@service/world/seed/members';

export const SIGNED_OUT = 'You have been signed out';

/** A new password signs all other devices out. */
export async function signOutFromElsewhere(service: RunningService, channelId: string) {
  const tablet = new TestClient(service, 'tablet');
  await tablet.signIn(channelId);
  const passwords = { currentPassword: DEMO_PASSWORD, changePassword: 'Another&Drift8' };
  const { status } = await tablet.ask('PUT', '/member/password', passwords);
  if (status !== 200) throw new Error(`The password was not changed: ${status}`);
}

/** What may end a member's session from outside, and how the application says so. */
export const accountEnds = [
  {
    what: 'a suspension',
    end: async ({ control }: RunningService, channelId: string) =>
      control.suspendMember({ email: `${channelId}@kivo.test`, days: 3 }),
    notice: 'You have been signed out and suspended for violating our terms of service.',
  },
  { what: 'a sign-out from another device', end: signOutFromElsewhere, notice: SIGNED_OUT },
];
