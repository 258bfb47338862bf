import type { FastifyRequest } from 'fastify';
import type { Channel } from '../world/channels';
import type { Member } from '../world/members';
import { Refusal } from '../world/Refusal';
import type { Client, Session } from '../world/Sessions';
import type { World } from '../world/World';

/** Who sent a request, and how they reached the service. */
export interface Visitor extends Client {
  /** The UI language in which the service answers. */
  language: string;
  regionCode: string;
  /** Turns a path of this service into the full address that this visitor can open. */
  address: (path: string) => string;
  signedIn?: SignedIn;
}

export interface SignedIn {
  session: Session;
  member: Member;
  /** The channel through which the member acts. */
  channel: Channel;
}

declare module 'fastify' {
  interface FastifyRequest {
    visitor: Visitor;
  }
}

const BEARER = /^Bearer (.+)$/;

export const bearerOf = ({ headers }: FastifyRequest): string | undefined =>
  BEARER.exec(headers.authorization ?? '')?.[1];

/** A token that has run out makes a guest, who still reaches what guests may see. */
export function identify(request: FastifyRequest, world: World): Visitor {
  const header = (name: string) => String(request.headers[name] ?? '');
  const visitor: Visitor = {
    clientId: header('client-id'),
    userAgent: header('user-agent'),
    countryCode: world.countryCode,
    language: header('lang') || 'en-US',
    regionCode: header('region-code') || 'GLOBAL',
    address: (path) => `${request.protocol}://${request.host}${path}`,
  };
  const token = bearerOf(request);
  if (token && world.sessions.hasEnded(token)) throw new Refusal('API1006');
  const session = token ? world.sessions.find(token, visitor) : undefined;
  return session ? { ...visitor, signedIn: toSignedIn(world, session) } : visitor;
}

function toSignedIn(world: World, session: Session): SignedIn {
  const member = world.members.get(session.userNumber);
  const channel = world.channels.get(session.channelId);
  // A token of an earlier run may name a number that somebody else has now.
  if (!member || member.isWithdrawn || channel?.userNumber !== member.userNumber) throw new Refusal('API1006');
  if (member.suspension) throw new Refusal('API1004');
  return { session, member, channel };
}

/** The member behind a request; refuses guests. */
export function membersOnly({ visitor }: FastifyRequest): SignedIn {
  if (!visitor.signedIn) throw new Refusal('API1001');
  return visitor.signedIn;
}

/** The channel through which the visitor acts; nothing for guests. */
export const ownIdOf = ({ signedIn }: Visitor): string | undefined => signedIn?.channel.channelId;
