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

/** Of several that were pressed meanwhile, the last one opens. */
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

/** A player makes room for a page, and waits behind the sign-in. The press also holds when it closes meanwhile. */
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
  // It may be in front already, or a second press was quicker.
  if (getWayNow(pressed) === 'open') NavigationEventEmitter.navigate(toRequest(pressed));
}

/**
 * The one door for whatever is pressed outside the application, as soon as its first screen stands. What was typed isn't
 * lost without a question, and what belongs to the view in front doesn't stay over the next one.
 */
export function enter(pressed: Pressed): void {
  const way = getWayNow(pressed);
  if (way === 'studio') returnToStudio();
  if (way === 'wait') enterAfterSignIn(pressed);
  if (way !== 'open' && way !== 'show') return;
  askBeforeLeaving(pressed.to === 'stream' ? 'player' : 'page', () => {
    while (closeTopSheet());
    void open(pressed);
  });
}
