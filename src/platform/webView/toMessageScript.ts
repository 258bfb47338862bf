/**
 * Hands the page a text as a `message` event. Android's web views speak to the document, others to the window. A page
 * for all phones listens to both, so a text that was read at the one doesn't go to the other: heard twice, a press on
 * "pause" changes nothing.
 *
 * The page itself checks its origin, since the view may go to another page while the text is on its way.
 */
export const toMessageScript = (origin: string, text: string) => `
  if (location.origin === ${JSON.stringify(origin)}) {
    let isRead = false;
    const read = () => {
      isRead = true;
      return ${JSON.stringify(text)};
    };
    const message = Object.defineProperty(new MessageEvent('message'), 'data', { get: read });
    document.dispatchEvent(message);
    if (!isRead) window.dispatchEvent(message);
  }
  true;`;
