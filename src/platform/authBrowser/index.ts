import { openAuthSessionAsync } from 'expo-web-browser';
import type { VisitAuthPage } from './types';

export const visitAuthPage: VisitAuthPage = async ({ address, returnAddress, isAnswer }) => {
  const result = await openAuthSessionAsync(await address, returnAddress);
  return result.type === 'success' && isAnswer(result.url) ? result.url : undefined;
};
