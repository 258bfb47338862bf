const sizeOf = (node: Node) => (node instanceof Text ? node.length : 1);

const sizeOfAll = (nodes: Node[]) => nodes.reduce((total, node) => total + sizeOf(node), 0);

/** What stands behind the cursor: characters, and pictures as one each. */
export function getRest(element: Node): number {
  const { focusNode, focusOffset } = getSelection()!;
  const children = [...element.childNodes];
  if (focusNode === element) return sizeOfAll(children.slice(focusOffset));
  return sizeOfAll(children.slice(children.findIndex((child) => child === focusNode))) - focusOffset;
}

export function placeCursor(element: Node, rest: number): void {
  const children = [...element.childNodes];
  let behind = rest;
  while (children.length > 0) {
    const last = children.pop()!;
    const size = sizeOf(last);
    if (last instanceof Text && behind <= size) return getSelection()?.collapse(last, size - behind);
    if (behind === 0) return getSelection()?.collapse(element, children.length + 1);
    behind -= size;
  }
  getSelection()?.collapse(element, 0);
}
