/** Modules run when something of them is first used. These must run at once, so they are imported without names. */
// Before libraries measure the screen.
import '@/platform/window';
// Covers the first frames.
import '@/platform/splash';
// Before the first animation: lists that wait for the browser to have nothing else to do may wait for seconds.
import '@/platform/scroll';
// The handler that was added first is asked last, after the navigation's and those of all screens.
import '@/platform/backKey';
// Cuts the first requests too, where the played phone has no network.
import '@/platform/network';
// Says how a push message shows that arrives while the application is open.
import '@/platform/notifications';
// Knows of a keyboard that was open before anybody asked.
import '@/stores/useKeyboardStore';
// Begin to read what they keep, so that the first frame knows the member and the first request their language.
import '@/i18n/useLocaleStore';
import '@/stores/useUserStore';
