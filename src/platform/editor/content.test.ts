import { createImage, toHtml, toNodes } from './content';

const picture = createImage('a.png?b&c', 'width: 20px').outerHTML;

it.each([
  ['', ''],
  ['<br>', ''],
  ['\n', ''],
  ['R&amp;B &lt;3&nbsp;', '<div>R&amp;B &lt;3&nbsp;</div>'],
  ['one\ntwo', '<div>one</div><div>two</div>'],
  [' one\n\n', '<div> one</div><div><br></div>'],
  ['\n\n', '<div><br></div><div><br></div>'],
  [`${picture}one\n${picture}<br>`, `<div>${picture}one</div><div>${picture}</div>`],
  ['one<b>two</b>', '<div>onetwo</div>'],
])('tells %j as %j, and takes it back', (inner, html) => {
  const element = document.createElement('div');
  element.innerHTML = inner;
  expect(toHtml(element)).toBe(html);
  element.replaceChildren(...toNodes(html));
  expect(toHtml(element)).toBe(html);
});

it('takes back nothing but texts and pictures', () => {
  const nodes = toNodes('<div><script>1</script><img src="a.png" onerror="alert(1)"></div>');
  expect(nodes.map((node) => (node as Element).outerHTML ?? node.textContent)).toEqual([
    '1',
    createImage('a.png', '').outerHTML,
  ]);
});
