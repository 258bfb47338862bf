import { cutAroundEmoticons, toPieces, toSentText } from './emoticonText';

const keywords: Record<string, string> = { 'https://img.test/a?size=1&kind=2': 'smile' };
const toText = (html: string) => toSentText(html, (address) => keywords[address] ?? '');

it.each([
  ['R&amp;B', 'R&B'],
  ['I &lt;3 you &gt; me', 'I <3 you > me'],
  ['&lt;b&gt;bold&lt;/b&gt; a&lt;&lt;b &lt;!-- &lt;?', 'b>bold/b> ab !-- ?'],
  ['&amp;lt;b', '&lt;b'],
  ['one<div>two</div><div><br></div><div>four</div>', 'one two  four'],
  ['<div>one<br>two</div><div>three\nfour</div><div><br /></div>', 'one two three four'],
  ['&nbsp;<span style="color: red">pasted</span>&nbsp;', 'pasted'],
  ['hi <img class="e" src="https://img.test/a?size=1&amp;kind=2">!', 'hi {:smile:}!'],
  ["<img src='https://img.test/unknown'/>", '{::}'],
])('sends %s as %s', (html, text) => expect(toText(html)).toBe(text));

it.each([
  ['hello {:smi', 'hello ', 'hello {:smi'],
  ['{:a:}{:b:}', '[a][b]', '[a][b]'],
  ['{:a:} {: b', '[a] {: b', '[a] {: b'],
  ['{:a:}{:b:', '[a]', '[a]'],
  ['{:smi', '', ''],
  ['{: hello friends', '{: hello friends', '{: hello friends'],
  ['{::} at 10:30', '[] at 10:30', '[] at 10:30'],
])('cuts %s into %s in the chat, and into %s elsewhere', (text, inChat, elsewhere) => {
  const show = (pieces: ReturnType<typeof toPieces>) =>
    pieces.map(({ text, keyword }) => (keyword === undefined ? text : `[${keyword}]`)).join('');
  expect([show(toPieces(text)), show(cutAroundEmoticons(text))]).toEqual([inChat, elsewhere]);
});
