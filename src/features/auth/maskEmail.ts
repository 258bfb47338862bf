import { userNameEmailRegex } from './hooks/passwordRules';

const NOTICE = 'This email is signed up to cover up your email.';

/** Hides most of what stands before the "@". A short name keeps its first letter alone, a longer one three. */
export function maskEmail(email = '') {
  const userName = userNameEmailRegex.exec(email)?.[1];
  if (!userName) return NOTICE;
  const kept = userName.length > 3 ? 3 : 1;
  return email.replace(new RegExp(`(?<=.{${kept}})[^@\\r\\n](?=[^@\\r\\n]*@)`, 'g'), '*');
}
