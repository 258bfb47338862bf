import { create } from 'zustand';
import { createBroadcastSlice } from './createBroadcastSlice';
import type { BroadcastState } from './createBroadcastSlice';

/** All that the studio's screen, sheets and layers share. Each visit starts it anew. */
export const useBroadcastStore = create<BroadcastState>()(createBroadcastSlice);
