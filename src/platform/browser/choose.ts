const query = new URLSearchParams(window.location.search);

const keyOf = (name: string) => `phone.${name}`;

export const remember = (name: string, choice: string) => sessionStorage.setItem(keyOf(name), choice);

/** The address chooses, as in `?locale=th-TH`; the tab remembers it for addresses that don't say. */
export function choose(name: string, otherwise: string): string {
  const choice = query.get(name) ?? sessionStorage.getItem(keyOf(name)) ?? otherwise;
  remember(name, choice);
  return choice;
}
