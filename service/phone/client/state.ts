import { createStore } from 'zustand/vanilla';
import type { PhoneNetwork, PhoneNotification, PhoneOrientation, PhoneState, WindowState } from '@/platform/browser/protocol';

export const devices = { android: 'Android', foldable: 'Foldable', ios: 'iPhone' };

export type Device = keyof typeof devices;

export interface FrameState {
  device: Device;
  isUnfolded: boolean;
  /** Quarter turns to the right since the page was opened. */
  turns: number;
  isAutoRotateOn: boolean;
  network: PhoneNetwork;
  keyboardHeight: number;
  isLocked: boolean;
  call: PhoneState['call'];
  /** Where the application is. "woken": its script runs for a push message alone, and nothing of it is to be seen. */
  place: 'front' | 'behind' | 'floating' | 'woken' | 'closed';
  /** Counts the starts of the application. */
  run: number;
  /** How the application wants its window: upright or on its side, with or without bars and keyboard. */
  window: WindowState;
  notifications: PhoneNotification[];
  /** The notification that covers the top of the screen for a moment. */
  banner: PhoneNotification | null;
}

export const newWindow: WindowState = {
  orientation: 'PORTRAIT',
  areBarsHidden: false,
  isKeyboardVisible: false,
  canFloat: false,
  canStudioFloat: false,
  isPlaying: false,
};

const query = new URLSearchParams(window.location.search);

const isDevice = (name: string | null): name is Device => name !== null && name in devices;

function chosenDevice(): Device {
  const name = query.get('device') ?? query.get('os');
  return isDevice(name) ? name : 'android';
}

export const frame = createStore<FrameState>(() => ({
  device: chosenDevice(),
  isUnfolded: false,
  turns: 0,
  isAutoRotateOn: true,
  network: 'wifi',
  keyboardHeight: 0,
  isLocked: false,
  call: 'idle',
  place: 'closed',
  run: 0,
  window: newWindow,
  notifications: [],
  banner: null,
}));

const orientations: PhoneOrientation[] = ['PORTRAIT', 'LANDSCAPE-RIGHT', 'PORTRAIT-UPSIDEDOWN', 'LANDSCAPE-LEFT'];

const toOrientation = (turns: number): PhoneOrientation => orientations[((turns % 4) + 4) % 4] ?? 'PORTRAIT';

/** The number of quarter turns at which the phone is held in this orientation, by the shorter way from `turns`. */
export function turnTo(orientation: PhoneOrientation, turns: number): number {
  const right = (((orientations.indexOf(orientation) - turns) % 4) + 4) % 4;
  return turns + (right === 3 ? -1 : right);
}

/** The screen as the address gives it. */
export const upright = { width: Number(query.get('width')) || 400, height: Number(query.get('height')) || 800 };

const UNFOLDED_WIDTH = 700;

const hasButtons = query.get('bar') === 'buttons';

/** Three buttons below in place of the gesture bar. Only an Android has them. */
export const hasButtonBar = ({ device }: FrameState) => hasButtons && device !== 'ios';

/** The screen of the phone when it is held upright. */
export const toUprightScreen = ({ device, isUnfolded }: FrameState) =>
  device === 'foldable' && isUnfolded ? { ...upright, width: UNFOLDED_WIDTH } : upright;

/** The screen as the application's window is turned. */
export function toScreen(state: FrameState) {
  const { width, height } = toUprightScreen(state);
  return state.window.orientation === 'PORTRAIT' ? { width, height } : { width: height, height: width };
}

/** The part of the frame's state that the application is told. */
export const toPhoneState = (state: FrameState): PhoneState => ({
  appState: state.place === 'front' && !state.isLocked ? 'active' : 'background',
  isFloating: state.place === 'floating',
  orientation: toOrientation(state.turns),
  isAutoRotateOn: state.isAutoRotateOn,
  hasButtons: hasButtonBar(state),
  screen: toScreen(state),
  keyboardHeight: state.keyboardHeight,
  network: state.network,
  isLocked: state.isLocked,
  call: state.call,
  isFoldable: state.device === 'foldable',
  isUnfolded: state.isUnfolded,
});
