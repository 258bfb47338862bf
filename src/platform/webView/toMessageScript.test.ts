import { toMessageScript } from './toMessageScript';

it.each<[string, EventTarget[]]>([
  ['its document', [document]],
  ['its window', [window]],
  ['both', [document, window]],
])('reaches a page that listens to %s, and reaches it once', (_, targets) => {
  const heard: unknown[] = [];
  const hear = (event: Event) => void heard.push((event as MessageEvent).data);
  for (const target of targets) target.addEventListener('message', hear);
  window.eval(toMessageScript('https://other.example', 'not for this page'));
  window.eval(toMessageScript(window.location.origin, '{"action":"play"}'));
  for (const target of targets) target.removeEventListener('message', hear);
  expect(heard).toEqual(['{"action":"play"}']);
});
