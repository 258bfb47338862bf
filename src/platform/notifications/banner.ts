import type { PhoneNotification, PhoneSignal } from '../browser/protocol';

const VISIBLE_TIME = 8000;

/** A page that was hidden for long would otherwise be covered by all that has come meanwhile. */
const MOST_BANNERS = 3;

const tray = document.createElement('div');
Object.assign(tray.style, {
  position: 'fixed',
  inset: '8px 8px auto',
  zIndex: '2147483647',
  display: 'grid',
  gap: '8px',
  justifyItems: 'center',
});

/** Removes the banner after a while. Time in which nobody can see the page doesn't count. */
function removeLater(element: HTMLElement) {
  if (document.visibilityState === 'visible') setTimeout(() => element.remove(), VISIBLE_TIME);
  else document.addEventListener('visibilitychange', () => removeLater(element), { once: true });
}

/** What a phone frame would show in its bar, for a page that has none. A press is told as the frame tells it. */
export function showBanner({ id, title, body, data }: PhoneNotification): void {
  const banner = document.createElement('button');
  Object.assign(banner.style, {
    width: 'min(100%, 400px)',
    padding: '12px 16px',
    border: '0',
    borderRadius: '16px',
    color: '#fff',
    background: '#232529',
    boxShadow: '0 4px 16px rgb(0 0 0 / 0.4)',
    font: '14px/20px system-ui, sans-serif',
    textAlign: 'start',
    cursor: 'pointer',
  });
  const heading = document.createElement('strong');
  heading.textContent = title;
  const text = document.createElement('div');
  text.textContent = body;
  banner.append(heading, text);
  banner.onclick = () => {
    banner.remove();
    const press: PhoneSignal = { type: 'notificationPressed', id, data };
    window.postMessage(press, window.location.origin);
  };
  tray.append(banner);
  if (tray.childElementCount > MOST_BANNERS) tray.firstElementChild?.remove();
  // Moved in the page, the banners would lose the focus and a press that has begun.
  if (!tray.isConnected) document.body.append(tray);
  removeLater(banner);
}
