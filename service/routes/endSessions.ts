import type { Relay } from '../relay/Relay';
import type { Session } from '../world/Sessions';
import type { Service } from './Service';

/** Signs out, and lets the chats in which these devices sit take them for visitors. Who asked for it knows already. */
export function endSessions(relay: Relay, sessions: Session[], askedBy?: string) {
  for (const session of sessions.filter(({ isEnded }) => !isEnded)) {
    session.isEnded = true;
    if (session.clientId !== askedBy) relay.signOut(session.clientId);
  }
}

/** Signs a member out everywhere but on one device. */
export function endSessionsElsewhere({ world, relay }: Service, userNumber: number, clientId: string) {
  endSessions(
    relay,
    world.sessions.of(userNumber).filter((session) => session.clientId !== clientId),
  );
}
