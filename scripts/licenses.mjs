import { existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { buildNative, nativeFolder } from './native.mjs';

/** The typeface is installed with the application, beside the bundles. */
const installed = ['node_modules/pretendard'];

const list = 'src/features/account/licenses/openSourceLicense.json';

const readJson = (file) => JSON.parse(readFileSync(file, 'utf8'));

/** The folders of all packages of which at least one file is in a bundle. */
function findPackages() {
  const maps = readdirSync(nativeFolder, { recursive: true }).filter((file) => file.endsWith('.map'));
  if (!maps.length) throw new Error(`There are no source maps in ${nativeFolder}.`);
  const folders = maps
    .flatMap((map) => readJson(path.join(nativeFolder, map)).sources)
    .map((source) => /(?:^|\/)(node_modules\/(?:.*\/node_modules\/)?(?:@[^/]+\/)?[^/]+)\//.exec(source)?.[1]);
  return [...new Set([...installed, ...folders])]
    .filter((folder) => folder && existsSync(`${folder}/package.json`))
    .sort();
}

/** A repository may be named by its owner and name alone. */
const toAddress = (repository) =>
  (repository?.url ?? repository ?? '')
    .replace(/^git\+/, '')
    .replace(/^(github:)?(?=[\w-]+\/[\w.-]+$)/, 'https://github.com/');

function toAuthor(author) {
  if (typeof author !== 'string') return author;
  const [, name, email, url] = /^([^<(]*?)\s*(?:<([^>]*)>)?\s*(?:\(([^)]*)\))?$/.exec(author) ?? [];
  return name ? { name, email, url } : undefined;
}

/** The text of a package's licence, which some packages keep in their folder `dist`. */
function readText(folder) {
  const [file] = [folder, `${folder}/dist`]
    .filter((place) => existsSync(place))
    .flatMap((place) => readdirSync(place).map((name) => path.join(place, name)))
    .filter((file) => /^(licen[cs]e|copying)(\.(md|txt))?$/i.test(path.basename(file)));
  return file && readFileSync(file, 'utf8').replaceAll('\r\n', '\n').trim();
}

function toEntry(folder) {
  const { name, version, license, description, homepage, author, repository } = readJson(`${folder}/package.json`);
  return {
    libraryName: name,
    version,
    _license: license ?? '',
    _description: description ?? '',
    homepage,
    author: toAuthor(author),
    repository: { type: 'git', url: toAddress(repository), directory: repository?.directory },
    _licenseContent: readText(folder),
  };
}

/** A package without a licence text gets that of another package from the same repository, if one has it. */
function withSharedText(entry, _, entries) {
  const isNeighbour = ({ repository, _license, _licenseContent }) =>
    _licenseContent && _license === entry._license && repository.url && repository.url === entry.repository.url;
  return { ...entry, _licenseContent: entry._licenseContent ?? entries.find(isNeighbour)?._licenseContent };
}

/** The packages in the bundles that were built last, as the application lists them. */
function listLicenses() {
  const entries = findPackages().map(toEntry).map(withSharedText);
  // A package that is installed twice is listed once.
  const byName = new Map(entries.map((entry) => [entry.libraryName, entry]));
  const sorted = [...byName.values()].sort((a, b) => (a.libraryName < b.libraryName ? -1 : 1));
  return `${JSON.stringify(sorted, null, 2)}\n`;
}

/** Writes the list of the open-source packages that the phones' bundles contain. */
export async function writeLicenses() {
  console.warn('Building the bundles for Android and iOS …');
  const { passed, output } = await buildNative();
  if (!passed) throw new Error(`${output}\nThe bundles could not be built.`);
  writeFileSync(list, listLicenses());
  console.warn(list);
}

/** Whether the list still fits the bundles that were built last. */
export function checkLicenses() {
  if (readFileSync(list, 'utf8') === listLicenses()) return { passed: true, output: '' };
  return { passed: false, output: `The bundles contain other packages than ${list} names. Run: npm run licenses` };
}
