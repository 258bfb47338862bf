import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, render, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { createRef } from 'react';
import { StreamApi } from '@/api/endpoints/StreamApi';
import { liveView } from '@/features/player/floatingViews';
import { PlayerControls } from '@/features/player/PlayerControls';
import { PlayInfoSet } from '@/features/player/PlayInfoSet';
import { usePlayInfoFold } from '@/features/player/usePlayInfoFold';
import { useLiveInfoStore } from '@/stores/useLiveInfoStore';
import { LiveOverlay } from '../components/LiveOverlay';
import { LivePlayInfo } from '../components/LivePlayInfo';
import { useLiveInfo } from '../hooks/useLiveInfo';

const client = new QueryClient();
const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={client}>{children}</QueryClientProvider>
);
const handle = createRef<never>();
const press = () => undefined;

function Screen() {
  const info = useLiveInfo();
  const fold = usePlayInfoFold(liveView, false);
  return (
    <>
      <LiveOverlay actions={info.actions} player={handle} sheets={handle} handlePIPModePlayerScreen={press} />
      <LivePlayInfo info={info} fold={fold} onTouch={press} />
    </>
  );
}

it('draws the controls and the play information only when something about them changes', () => {
  const draws = [jest.spyOn(PlayerControls, 'type'), jest.spyOn(PlayInfoSet, 'type')];
  const countDraws = () => draws.map(({ mock }) => mock.calls.length);
  const { updateLiveInfo } = useLiveInfoStore.getState();
  updateLiveInfo('isLiveInfoLoading', false);
  const { rerender } = render(<Screen />, { wrapper });
  rerender(<Screen />);
  expect(countDraws()).toEqual([1, 1]);
  act(() => updateLiveInfo('isLike', true));
  expect(countDraws()).toEqual([2, 2]);
});

it('follows the number of viewers', async () => {
  jest.useFakeTimers();
  const tell = jest.spyOn(StreamApi, 'getStreamInfoLive');
  useLiveInfoStore.getState().updateLiveInfo('channelId', 'ann');
  render(<Screen />, { wrapper });
  for (const viewer of [41, 42]) {
    tell.mockResolvedValue({ viewer, likeCnt: 5 });
    await act(() => jest.advanceTimersByTimeAsync(11_000));
    screen.getByText(`${viewer}`);
  }
});
