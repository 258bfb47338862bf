import { useEffect, useState } from 'react';
import { appState as platformState } from '@/platform/appState';
import type { AppStateName } from '@/platform/appState/types';

/** The application's latest state; empty until it first changes. */
export function useAppState() {
  const [appState, setAppState] = useState<AppStateName | ''>('');
  useEffect(() => platformState.addListener(setAppState), []);
  return { appState };
}
