/*
 * The editor's element holds texts and pictures side by side. Lines end with "\n". One more at the very end only gives
 * the cursor a place in an empty last line, as does the `br` that browsers leave in an emptied element.
 */

const entities: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '\u00a0': '&nbsp;' };

function toMarkup(node: Node): string {
  if (node instanceof Text) return node.data.replace(/[&<>\u00a0]/g, (character) => entities[character] ?? character);
  if (node instanceof HTMLImageElement) return node.outerHTML;
  if (node instanceof HTMLBRElement) return '\n';
  return [...node.childNodes].map(toMarkup).join('');
}

export function toHtml(element: Node): string {
  const markup = toMarkup(element).replace(/\n$/, '');
  if (!markup) return '';
  const lines = markup.split('\n').map((line) => `<div>${line || '<br>'}</div>`);
  return lines.join('');
}

export function createImage(address: string, style: string): HTMLImageElement {
  const image = document.createElement('img');
  image.setAttribute('src', address);
  image.setAttribute('style', style);
  image.style.verticalAlign = 'text-bottom';
  return image;
}

/** Turns such HTML back into the element's nodes. Nothing but texts and pictures gets through. */
export function toNodes(html: string): Node[] {
  const template = document.createElement('template');
  template.innerHTML = html
    .replace(/<\/div>$/, '')
    .replaceAll('</div>', '\n')
    .replaceAll(/<div>|<br>/g, '')
    .replace(/\n$/, '\n\n');
  return [...template.content.childNodes].map((node) =>
    node instanceof HTMLImageElement
      ? createImage(node.getAttribute('src') ?? '', node.getAttribute('style') ?? '')
      : document.createTextNode(node.textContent ?? ''),
  );
}
