import { configure } from '@testing-library/dom';

/** On a machine that does other things at the same time all takes longer: only what never comes fails. */
configure({ asyncUtilTimeout: 10_000 });

/** What the test environment's window lacks and every browser has. */
window.matchMedia ??= (query: string) =>
  ({
    matches: false,
    media: query,
    addEventListener: () => undefined,
    removeEventListener: () => undefined,
  }) as unknown as MediaQueryList;

HTMLDialogElement.prototype.showModal ??= function showModal(this: HTMLDialogElement) {
  this.open = true;
};
HTMLDialogElement.prototype.close ??= function close(this: HTMLDialogElement) {
  this.open = false;
};
