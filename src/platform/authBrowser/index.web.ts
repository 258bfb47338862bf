import type { VisitAuthPage } from './types';

const WIDTH = 480;
const HEIGHT = 680;

/** Milliseconds between two looks at whether the window was closed, since no event tells it. */
const CLOSING_CHECK = 300;

/** The channel on which the page that a sign-in returns to tells its address. */
const CHANNEL = 'signed-in';

let answers: BroadcastChannel | undefined;

/** Opens a window over the middle of the browser's own. Its name makes a second press use the same one. */
function openWindow() {
  const left = window.screenX + (window.outerWidth - WIDTH) / 2;
  const top = window.screenY + (window.outerHeight - HEIGHT) / 2;
  const page = window.open('', CHANNEL, `popup,width=${WIDTH},height=${HEIGHT},left=${left},top=${top}`);
  if (!page) throw new Error('The browser blocked the window');
  page.focus();
  return page;
}

/** Whether the window is at this address. Other windows can open a return address too, and then tell the same. */
function isAt(page: Window, address: string): boolean {
  try {
    return page.location.href === address;
  } catch {
    // The window shows a page of another site, which keeps its address to itself.
    return false;
  }
}

/**
 * The window opens empty within the press and goes to its page once the address is known. Providers may cut its tie to
 * this page: it then seems closed at once and can't call back. So nobody asks whether it is closed, and the answer comes
 * over a channel of this origin. A visit that is given up waits until the next one takes its place.
 */
export const visitAuthPage: VisitAuthPage = async ({ address, isAnswer, isTied = false }) => {
  const page = openWindow();
  answers?.close();
  const channel = new BroadcastChannel(CHANNEL);
  answers = channel;
  const answer = new Promise<string | undefined>((resolve) => {
    const watch = isTied ? setInterval(() => page.closed && end(), CLOSING_CHECK) : undefined;
    const end = (url?: string) => {
      clearInterval(watch);
      channel.close();
      resolve(url);
    };
    channel.onmessage = ({ data }: MessageEvent<string>) => {
      if (!isAnswer(data) || (isTied && !isAt(page, data))) return;
      end(data);
      page.close();
    };
  });
  try {
    page.location.replace(await address);
  } catch (error) {
    page.close();
    throw error;
  }
  return answer;
};
