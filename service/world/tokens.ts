import { createHmac, timingSafeEqual } from 'node:crypto';

const HEADER = encode({ alg: 'HS256', typ: 'JWT' });

/** A JSON Web Token that only the holder of the key can have made. */
export function sign(claims: object, key: Buffer): string {
  const signed = `${HEADER}.${encode(claims)}`;
  return `${signed}.${sealOf(signed, key).toString('base64url')}`;
}

/** The claims of a token; nothing when it was not made with this key. Whoever asks looks at the times. */
export function verify(token: string, key: Buffer): unknown {
  const [header, claims, seal] = token.split('.');
  if (header !== HEADER || !claims || !seal) return undefined;
  const wanted = sealOf(`${header}.${claims}`, key);
  const given = Buffer.from(seal, 'base64url');
  if (given.length !== wanted.length || !timingSafeEqual(given, wanted)) return undefined;
  return JSON.parse(Buffer.from(claims, 'base64url').toString());
}

function encode(record: object): string {
  return Buffer.from(JSON.stringify(record)).toString('base64url');
}

function sealOf(text: string, key: Buffer): Buffer {
  return createHmac('sha256', key).update(text).digest();
}
