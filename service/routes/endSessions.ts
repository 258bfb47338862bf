import type { Relay } from '../relay/Relay';
import type { Session } from '../world/Sessions';
import type { Service } from './Service';

/** Ends these sign-ins. Their devices hear of it through the chat, except for the one that asked for it. */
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
