import { randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';

/** Cheap on purpose: the members here are made up, and a test signs in many of them. */
const COST = { N: 1024 };

export function hashPassword(password: string): string {
  const salt = randomBytes(16).toString('hex');
  return `${salt}:${scryptSync(password, salt, 32, COST).toString('hex')}`;
}

export function isPassword(password: string, hash: string | undefined): boolean {
  const [salt, wanted] = hash?.split(':') ?? [];
  if (!salt || !wanted) return false;
  return timingSafeEqual(scryptSync(password, salt, 32, COST), Buffer.from(wanted, 'hex'));
}

/** 8 to 30 characters, among them an English letter, a digit and a special character. */
export const isGoodPassword = (password: string): boolean =>
  /^.{8,30}$/.test(password) &&
  /[A-Za-z]/.test(password) &&
  /\d/.test(password) &&
  /[!@#$%^&*(),.?:{}|<>"]/.test(password);
