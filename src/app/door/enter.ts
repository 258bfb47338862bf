import { closeTopSheet } from '@/components/sheets/openSheets';
import { isOnAir } from '@/features/broadcast/isOnAir';
import { turnUpright } from '@/features/broadcast/turnUpright';
import { liveViewControls } from '@/features/live/useLiveViewControls';
import { liveView, vodView } from '@/features/player/floatingViews';
import { askBeforeLeaving } from '@/hooks/useLeaveQuestion';
import { navigationRef } from '@/navigation/container';
import type { NavigationRequest } from '@/navigation/NavigationEventEmitter';
import { NavigationEventEmitter } from '@/navigation/NavigationEventEmitter';
import { DirectRoutes } from '@/navigation/routes';
import type { Pressed } from './getWay';
import { getWay, isSigningIn } from './getWay';

const getRoutes = () => navigationRef.getRootState()!.routes;
const getWayNow = (pressed: Pressed) => getWay(pressed, { isOnAir: isOnAir(), routes: getRoutes() });

/** The player that covers the screens, if one does. */
const getPlayerInFront = () =>
  [liveView, vodView].find((view) => view.getOpening() !== undefined && !view.isMiniAtRest());

function returnToStudio() {
  if (getRoutes().at(-1)?.name === DirectRoutes.BROADCAST) return;
  NavigationEventEmitter.navigate({ action: 'navigate', navigateName: DirectRoutes.BROADCAST });
}

let stopWaiting: (() => void) | undefined;

/** Waits for the end of the sign-in. Of several links or push messages pressed meanwhile, the last one opens. */
function enterAfterSignIn(pressed: Pressed) {
  stopWaiting?.();
  stopWaiting = navigationRef.addListener('state', () => {
    if (isSigningIn(getRoutes())) return;
    stopWaiting?.();
    enter(pressed);
  });
}

const toRequest = (pressed: Exclude<Pressed, { to: 'stream' }>): NavigationRequest =>
  pressed.to === 'sign-in'
    ? { action: 'navigate', navigateName: DirectRoutes.AUTH }
    : { action: 'push', navigateName: DirectRoutes.CHANNEL_DETAIL, params: { channelId: pressed.channelId } };

/**
 * Opens what was pressed. A player in front becomes the mini player for a page, and waits behind the sign-in. If it
 * closes meanwhile, the page opens all the same.
 */
async function open(pressed: Pressed) {
  await turnUpright();
  if (pressed.to === 'stream') {
    if (getWayNow(pressed) === 'open') liveViewControls.handleOpenLiveView(pressed.channelId);
    return;
  }
  const player = getPlayerInFront();
  if (player) {
    await player.handleDisablePlayerFullScreen();
    if (pressed.to === 'channel' && player.getOpening() !== undefined) player.handlePIPModePlayerScreen();
  }
  // The page may be in front already, under the player or because a second press was quicker.
  if (getWayNow(pressed) === 'open') NavigationEventEmitter.navigate(toRequest(pressed));
}

/**
 * Opens what a link or a push message that was pressed outside the application leads to. Asks first if a typed text
 * would be lost, and closes the sheets of the view in front. To be called once the first screen stands.
 */
export function enter(pressed: Pressed): void {
  const way = getWayNow(pressed);
  if (way === 'studio') returnToStudio();
  if (way === 'wait') enterAfterSignIn(pressed);
  if (way !== 'open' && way !== 'show') return;
  askBeforeLeaving(() => {
    while (closeTopSheet());
    void open(pressed);
  });
}
