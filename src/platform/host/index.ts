/** On a phone the native host starts the registered component by itself. */
export function mountApplication(_name: string): void {}
