import { act, render } from '@testing-library/react';
import { useState as mockUse } from 'react';
import { phone } from '../browser/phone';
import type { VideoProps } from './types';

/** Plays an iPhone's player: each speed that it is given starts it, and what the system has stopped stays so. */
class MockPlayer {
  muted = false;
  isPlaying = false;
  /** Whether it has ever sounded. */
  hasSounded = false;
  addListener = () => ({ remove: () => undefined });
  pause = () => {
    this.isPlaying = false;
  };
  play = () => {
    this.isPlaying = true;
    this.hasSounded ||= !this.muted;
  };
  set playbackRate(_rate: number) {
    this.play();
  }
}

let mockPlayer: MockPlayer;

jest.mock('expo-video', () => ({
  VideoView: () => null,
  useVideoPlayer: (_source: unknown, setUp: (player: MockPlayer) => void) => {
    mockUse(() => setUp((mockPlayer = new MockPlayer())));
    return mockPlayer;
  },
}));

/** The phone's side, where tests otherwise get the browser's. */
const { Video } = jest.requireActual<{ Video: (props: VideoProps) => React.ReactNode }>('./index.tsx');

const source = { uri: 'https://video.test/master.m3u8' };

it('leaves a paused player paused, whatever else changes, and is silent from the beginning', () => {
  const { rerender } = render(<Video source={source} muted paused />);
  rerender(<Video source={source} muted paused rate={2} />);
  expect(mockPlayer.isPlaying).toBe(false);
  rerender(<Video source={source} muted />);
  expect([mockPlayer.isPlaying, mockPlayer.hasSounded]).toEqual([true, false]);
});

it.each([false, true])('after a call goes on as it was: paused %s', (paused) => {
  render(<Video source={source} paused={paused} />);
  act(() => phone.setState({ appState: 'background' }));
  mockPlayer.pause();
  expect(mockPlayer.isPlaying).toBe(false);
  act(() => phone.setState({ appState: 'active' }));
  expect(mockPlayer.isPlaying).toBe(!paused);
});
