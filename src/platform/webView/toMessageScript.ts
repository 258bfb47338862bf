/**
 * Hands the page a text as a `message` event. Android's web views speak to the document, others to the window, to which
 * it rises from there. A page for all phones listens to both, so a text that was read at the document doesn't rise:
 * heard twice, a press on "pause" changes nothing.
 *
 * The page itself checks its origin, since the view may go to another page while the text is on its way.
 */
export const toMessageScript = (origin: string, text: string) => `
  if (location.origin === ${JSON.stringify(origin)}) {
    const data = ${JSON.stringify(text)};
    const message = new MessageEvent('message', { data, bubbles: true });
    const read = () => {
      if (message.currentTarget === document) message.stopPropagation();
      return data;
    };
    document.dispatchEvent(Object.defineProperty(message, 'data', { get: read }));
  }
  true;`;
