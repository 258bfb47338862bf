import { createRoot } from 'react-dom/client';
import { goBack, start } from './system';
import { Panel } from './Panel';
import { Phone } from './Phone';

start('front');

window.addEventListener('keyup', ({ key, target }) => {
  if (key === 'Escape' && !(target instanceof HTMLSelectElement)) goBack();
});

createRoot(document.getElementById('root')!).render(
  <>
    <Phone />
    <Panel />
  </>,
);
