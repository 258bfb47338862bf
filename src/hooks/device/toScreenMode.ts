import type { ScreenMode } from '@/stores/useDeviceStyleStore';

export const toScreenMode = (width: number): ScreenMode => (width > 578 ? 'm1' : 'm2');
