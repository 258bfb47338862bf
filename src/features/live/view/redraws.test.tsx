import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, render } from '@testing-library/react';
import { createRef } from 'react';
import { useLiveInfoStore } from '@/stores/useLiveInfoStore';
import { usePlayInfoFold } from '../controls/usePlayInfoFold';
import { useLiveInfo } from '../player/useLiveInfo';
import { PlayerControls } from '../PlayerControls';
import { PlayInfoSet } from '../PlayInfoSet';
import { LiveOverlay } from './LiveOverlay';
import { LivePlayInfo } from './LivePlayInfo';

const client = new QueryClient();
const handle = createRef<never>();
const press = () => undefined;

function Screen() {
  const info = useLiveInfo();
  const fold = usePlayInfoFold(false);
  return (
    <>
      <LiveOverlay info={info} player={handle} sheets={handle} handlePIPModePlayerScreen={press} />
      <LivePlayInfo info={info} fold={fold} onTouch={press} />
    </>
  );
}

it('draws the controls and the play information only when something about them changes', () => {
  const draws = [jest.spyOn(PlayerControls, 'type'), jest.spyOn(PlayInfoSet, 'type')];
  const countDraws = () => draws.map(({ mock }) => mock.calls.length);
  const { updateLiveInfo } = useLiveInfoStore.getState();
  updateLiveInfo('isLiveInfoLoading', false);
  const { rerender } = render(<Screen />, {
    wrapper: ({ children }) => <QueryClientProvider client={client}>{children}</QueryClientProvider>,
  });
  rerender(<Screen />);
  expect(countDraws()).toEqual([1, 1]);
  act(() => updateLiveInfo('isLike', true));
  expect(countDraws()).toEqual([2, 2]);
});
