import thai from '@/assets/fonts/NotoSansThai.woff2';

/**
 * The typeface comes in many small files, and a browser fetches only those whose characters are on the page. Until they
 * are there, text shows in the system's typeface. Thai letters come from another typeface, all weights in one file.
 */
const latin = require.context(
  '../../node_modules/pretendard/dist/web/static/woff2-dynamic-subset',
  false,
  /-(Regular|SemiBold|Bold)\.subset\.(7[1259]|8[0-35-9]|91)\.woff2$/,
);
const korean = require.context(
  '../../node_modules/pretendard/dist/web/static/woff2-subset',
  false,
  /-(Regular|SemiBold|Bold)\.subset\.woff2$/,
);

const latinRanges = {
  71: 'U+a2-a5, U+a7-a8, U+aa, U+ac, U+b1-b3, U+b6, U+b8-ba, U+bc-be, U+c0, U+c2, U+c6-cb, U+ce-d0, U+d4, U+d8-d9, U+db-dc, U+de-df, U+e6, U+eb, U+ee-f0, U+f4, U+f7-f9, U+fb, U+fe-ff, U+152-153, U+2018-2019',
  72: 'U+e8',
  75: 'U+b4, U+20a9, U+20ac',
  79: 'U+b0, U+e9',
  80: 'U+e0, U+e2',
  81: 'U+24, U+60',
  82: 'U+d7, U+ea, U+fc',
  83: 'U+e7, U+2022',
  85: 'U+5e',
  86: 'U+3c-3d, U+2026',
  87: 'U+23, U+25, U+5f, U+a9',
  88: 'U+26, U+2b, U+3e, U+40, U+7e',
  89: 'U+7c',
  91: 'U+20-22, U+27-2a, U+2c-3b, U+3f, U+41-5d, U+61-7b, U+7d, U+a0-a1, U+ab, U+ad-ae, U+b7, U+bb, U+bf, U+2013-2014, U+201c-201d, U+2122',
};

const weights = { Regular: '400', SemiBold: '600', Bold: '700' };

/** A start without a picture, such as one whose requests fail, waits so long for the other letters, in milliseconds. */
const LETTERS_DELAY = 3000;

/** Registering these takes a while, since they are many. The start's first picture doesn't wait for it. */
function awaitOtherLetters() {
  const add = () => {
    clearTimeout(timer);
    document.removeEventListener('load', hear, true);
    // Lost on their way, they are asked for again.
    import('./otherLetters').catch(() => setTimeout(add, LETTERS_DELAY));
  };
  const hear = ({ target }: Event) => {
    if (target instanceof HTMLImageElement) add();
  };
  const timer = setTimeout(add, LETTERS_DELAY);
  document.addEventListener('load', hear, true);
}

export function registerFonts(): void {
  for (const [name, weight] of Object.entries(weights)) {
    const files = [
      [thai, 'U+e01-e5b'],
      [korean(`./Pretendard-${name}.subset.woff2`), 'U+1100-11ff, U+3130-318f, U+ac00-d7a3'],
      ...Object.entries(latinRanges).map(([part, range]) => [
        latin(`./Pretendard-${name}.subset.${part}.woff2`),
        range,
      ]),
    ];
    for (const [address, unicodeRange] of files) {
      for (const family of ['Pretendard', `Pretendard-${name}`]) {
        document.fonts.add(new FontFace(family, `url(${address})`, { weight, unicodeRange, display: 'swap' }));
      }
    }
  }
  awaitOtherLetters();
}
