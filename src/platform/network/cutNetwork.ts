/** Browsers never connect to this port: what is sent there fails at once, with the same errors as without a network. */
const NOWHERE = 'localhost:1';

const sockets = new Set<WebSocket>();

/**
 * Makes the page's own requests fail while the phone that it plays has no network: `fetch`, `XMLHttpRequest` and
 * `WebSocket`, and with them the video segments that scripts load. Pictures and foreign pages in frames still arrive.
 */
export function cutNetworkWhile(isOff: () => boolean): void {
  const { fetch, WebSocket, XMLHttpRequest } = window;
  window.fetch = (input, init) => fetch(isOff() ? `http://${NOWHERE}` : input, init);

  window.XMLHttpRequest = class extends XMLHttpRequest {
    open(method: string, url: string | URL, isAsync = true, user?: string | null, password?: string | null) {
      super.open(method, isOff() ? `http://${NOWHERE}` : String(url), isAsync, user, password);
    }
  };

  window.WebSocket = class extends WebSocket {
    constructor(url: string | URL, protocols?: string | string[]) {
      super(isOff() ? `ws://${NOWHERE}` : url, protocols);
      sockets.add(this);
      this.addEventListener('close', () => sockets.delete(this));
    }
  };
}

/** Ends the connections that are open at the moment when the network goes. */
export const dropConnections = () => sockets.forEach((socket) => socket.close());
