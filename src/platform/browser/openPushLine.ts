import { getPushToken } from './getPushToken';

/** The time before a lost line is opened again, in milliseconds. */
const PAUSE = 3000;

/**
 * Hears the push messages for this installation, also after the line was lost for a while. Returns the end.
 *
 * It is a socket because a browser opens only six other connections to a server, for all of its tabs together: six tabs
 * that each held one could load nothing more.
 */
export function openPushLine(receive: (text: string) => void): () => void {
  const address = `${window.location.origin.replace('http', 'ws')}/push/${getPushToken()}`;
  let line: WebSocket;
  let pause: ReturnType<typeof setTimeout> | undefined;
  const open = () => {
    line = new WebSocket(address);
    line.onmessage = ({ data }) => receive(data);
    line.onclose = () => (pause = setTimeout(open, PAUSE));
  };
  const close = () => {
    clearTimeout(pause);
    line.onclose = null;
    line.close();
  };
  open();
  // While the browser lets a page sleep, its messages wait at the service: what came by an open line would be lost.
  document.addEventListener('freeze', close);
  document.addEventListener('resume', open);
  return () => {
    document.removeEventListener('freeze', close);
    document.removeEventListener('resume', open);
    close();
  };
}
