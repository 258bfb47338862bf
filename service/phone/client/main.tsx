// Before anything reads what it has kept.
import '@/platform/browser/ownStorage';
import { createRoot } from 'react-dom/client';
import { hasChinese } from '@/design/hasChinese';
import { makeEntries, onBrowserBack, onPress } from '@/platform/browser/browserBack';
import { onEscape } from '@/platform/browser/onEscape';
import { goBack, goBackInBrowser, start } from './system';
import { Panel } from './Panel';
import { Phone } from './Phone';

start('front');

onEscape(goBack);
onPress(makeEntries);
onBrowserBack(goBackInBrowser);

// Before the first text: a browser may leave the boxes in one that it has drawn.
const { style } = document.documentElement;
if (!hasChinese()) style.fontFamily = `${getComputedStyle(document.documentElement).fontFamily}, Chinese`;

createRoot(document.getElementById('root')!).render(
  <>
    <Phone />
    <Panel />
  </>,
);
