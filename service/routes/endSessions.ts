import type { Relay } from '../relay/Relay';
import type { Session } from '../world/Sessions';

/** Signs out, and lets the chats in which these devices sit take them for visitors. Who asked for it knows already. */
export function endSessions(relay: Relay, sessions: Session[], askedBy?: string) {
  for (const session of sessions.filter(({ isEnded }) => !isEnded)) {
    session.isEnded = true;
    if (session.clientId !== askedBy) relay.signOut(session.clientId);
  }
}
