import fastifyStatic from '@fastify/static';
import type { FastifyInstance } from 'fastify';
import { readFile } from 'node:fs/promises';
import path from 'node:path';
import { onFirstUse } from '../http/onFirstUse';

const root = path.join(__dirname, '..', '..');
const inPackages = (...names: string[]) => path.join(root, 'node_modules', ...names);

const chinese = inPackages('@fontsource-variable', 'noto-sans-sc');
const japanese = inPackages('@fontsource-variable', 'noto-sans-jp');

/** All faces name the same weights, as those of the packages do: a browser would take only the best matching ones. */
const toFace = (file: string, range: string) => `@font-face {
  font-family: Letters;
  font-display: swap;
  font-weight: 100 900;
  src: url(./files/${file});
  unicode-range: ${range};
}
`;

const getStyle = onFirstUse(async () => {
  // What comes later is asked first: most Chinese characters are in both.
  const styles = await Promise.all([japanese, chinese].map((folder) => readFile(path.join(folder, 'index.css'), 'utf8')));
  return [
    ...styles.map((style) => style.replace(/font-family: [^;]+/g, 'font-family: Chinese')),
    toFace('twemoji.woff2', 'U+200d, U+2600-27bf, U+fe0f, U+1f000-1faff'),
    toFace('Pretendard-Regular.subset.woff2', 'U+1100-11ff, U+3130-318f, U+ac00-d7a3'),
    toFace('NotoSansThai.woff2', 'U+e01-e5b'),
  ].join('');
});

/**
 * The typefaces `Letters` and `Chinese`, for names and titles in push messages. The application brings its own. A browser
 * fetches only the files whose characters are on the page.
 */
export async function letters(server: FastifyInstance) {
  server.get('/phone/letters/letters.css', async (_, reply) =>
    reply.type('text/css; charset=utf-8').send(await getStyle()),
  );
  await server.register(fastifyStatic, {
    prefix: '/phone/letters/files/',
    root: [
      path.join(chinese, 'files'),
      path.join(japanese, 'files'),
      inPackages('twemoji-colr-font'),
      inPackages('pretendard', 'dist', 'web', 'static', 'woff2-subset'),
      path.join(root, 'src', 'assets', 'fonts'),
    ],
    decorateReply: false,
  });
}
