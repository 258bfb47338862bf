import { readFile } from 'node:fs/promises';
import path from 'node:path';
import { build } from 'esbuild';

const client = path.join(__dirname, 'client');

/** The page that plays the phone around the application: its files by name, for the address `/phone/`. */
export async function phonePage(): Promise<Record<'index.html' | 'phone.js' | 'phone.css', string>> {
  const { outputFiles } = await build({
    entryPoints: [
      { in: path.join(client, 'main.tsx'), out: 'phone' },
      { in: path.join(client, 'phone.css'), out: 'phone' },
    ],
    outdir: client,
    bundle: true,
    write: false,
    minify: true,
    jsx: 'automatic',
    target: 'es2022',
    loader: { '.png': 'dataurl' },
    define: { 'process.env.NODE_ENV': '"production"' },
  });
  const textOf = (extension: string) => outputFiles.find((file) => file.path.endsWith(extension))?.text ?? '';
  return {
    'index.html': await readFile(path.join(client, 'index.html'), 'utf8'),
    'phone.js': textOf('.js'),
    'phone.css': textOf('.css'),
  };
}
