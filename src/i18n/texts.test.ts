import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import english from './texts/en-US.json';
import korean from './texts/ko-KR.json';
import thai from './texts/th-TH.json';
import simplified from './texts/zh-CN.json';
import traditional from './texts/zh-TW.json';

type Texts = Record<string, Record<string, string>>;

const flatten = (texts: Texts) =>
  Object.entries(texts).flatMap(([group, keys]) =>
    Object.entries(keys).map(([key, text]): [string, string] => [`${group}.${key}`, text]),
  );

/** What the code puts into a text, in whatever order: placeholders, and tags that are opened and closed. */
function marksOf(text: string) {
  const tags = [...text.matchAll(/<(\d+)>[^<]*<\/\1>/g)].map(([, index]) => `<${index}>`);
  const loose = text.replace(/<(\d+)>([^<]*)<\/\1>/g, '$2').match(/<\/?\d+>/g) ?? [];
  return [...(text.match(/%\{\w+\}/g) ?? []), ...tags, ...loose.map((tag) => `loose ${tag}`)].sort();
}

const keys: string[] = flatten(english).map(([key]) => key);

/** The one text whose placeholders differ: the English one doesn't name the reported person. */
const withoutMarks = ['common.bottomSheetReportTitle'];

it.each([
  ['en-US', english],
  ['ko-KR', korean],
  ['th-TH', thai],
  ['zh-CN', simplified],
  ['zh-TW', traditional],
] as [string, Texts][])('%s has a text for every key, with the same placeholders and tags', (_, texts) => {
  const rows = flatten(texts);
  expect(rows.map(([key]) => key)).toEqual(keys);
  expect(rows.filter(([, text]) => !text.trim())).toEqual([]);
  const marks = (all: typeof rows) =>
    all.filter(([key]) => !withoutMarks.includes(key)).map(([key, text]) => [key, marksOf(text)]);
  expect(marks(rows)).toEqual(marks(flatten(english)));
  expect(rows.filter(([, text]) => marksOf(text).some((mark) => mark.startsWith('loose')))).toEqual([]);
});

it('has every text that the source asks for by name', () => {
  const groups = Object.keys(english).join('|');
  const name = new RegExp(`['"\`]((?:${groups})\\.[A-Za-z0-9_]+)['"\`]`, 'g');
  const source = join(__dirname, '..');
  const named = readdirSync(source, { recursive: true, encoding: 'utf8' })
    .filter((path) => /(?<!\.test)\.tsx?$/.test(path))
    .flatMap((path) => [...readFileSync(join(source, path), 'utf8').matchAll(name)].map(([, key]) => key));
  expect(named.filter((key) => !keys.includes(key ?? ''))).toEqual([]);
});
