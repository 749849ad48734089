/*
 * Checks the HTML reader on its own first, then through the view that draws its result. The tables
 * feed markup and addresses to `readHtml` and `readLink` and compare plain text, so they say
 * nothing of styles. The last test renders the view and presses its links.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { HtmlView } from './html';
import { type HtmlBlock, readHtml, readLink } from './html/readHtml';

/**
 * Puts the marker straight before the text, without a blank: the first item of a numbered list
 * gives "1.One 1".
 */
const textOf = (blocks: HtmlBlock[]) =>
  blocks.map(({ marker = '', runs }) => marker + runs.map(({ text }) => text).join(''));

test.each([
  ['scripts', '<p>Hi<script>alert("<p>x</p>")</script>!</p>', ['Hi!']],
  ['a script that never ends', 'Hi<script>alert(1)', ['Hi']],
  [
    'styles and foreign elements',
    'A<style>p{}</style><svg><a><text>B</text></a></svg><iframe>C</iframe>D',
    ['AD'],
  ],
  ['a closing tag too many', '<p>A</script></p></div>B', ['A', 'B']],
  [
    'markup written as entities',
    '&lt;img src=x onerror=alert(1)&gt; &amp; &eacute;',
    ['<img src=x onerror=alert(1)> & é'],
  ],
  ['unknown elements', '<marquee onstart="alert(1)">Sale</marquee><img src=x onerror=alert(1)>', ['Sale']],
  [
    'lists and line breaks',
    '<ol><li> One <b> 1</b></li><li><p>Two<br> 2</p></li></ol><ul><li>x</ul>',
    ['1.One 1', '2.Two\n2', '•x'],
  ],
])('keeps the text of %s and nothing else', (_, html, expected) => {
  expect(textOf(readHtml(html))).toEqual(expected);
});

test.each([
  ['https://example.com/a?b=1', 'https://example.com/a?b=1'],
  ['mailto:help@example.com', 'mailto:help@example.com'],
  ['tel:+14155550132', 'tel:+14155550132'],
  ['javascript:alert(1)', undefined],
  [' java\tscript:alert(1)', undefined],
  ['\u0001javascript:alert(1)//https://example.com', undefined],
  ['data:text/html,<script>alert(1)</script>', undefined],
  ['vrpl://pay', undefined],
  ['//example.com', undefined],
  ['https:/\\example.com', undefined],
])('link %j leads to %j', (href, expected) => expect(readLink(href)).toBe(expected));

test('text at the bottom of absurdly nested elements is found', () => {
  // Opens 20,000 elements and closes none. The reader keeps the outermost 24, of which the 12
  // `div`s make up the block's path, well below the limit of 30.
  const [block] = readHtml(`${'<b><div class="a b">'.repeat(10000)}x`);
  expect(textOf([block])).toEqual(['x']);
  expect(block.path.length).toBeLessThan(30);
});

test('a press on a link reports its address; a hostile one is mere text', async () => {
  const onLinkPress = jest.fn();
  render(
    <HtmlView
      content='<h2>Terms</h2><p>Read <a href="https://example.com">them</a> or <a href="java&#115;cript:alert(1)">not</a></p>'
      onLinkPress={onLinkPress}
    />,
  );
  // Has to wait, since the view draws nothing until its parser is imported. Once this text is
  // there, the rest can be queried at once.
  fireEvent.press(await screen.findByText('them'));
  // The entity `&#115;` becomes "s" before the address is checked, so `readLink` refuses it and
  // the run gets no press handler.
  fireEvent.press(screen.getByText('not'));
  expect(onLinkPress.mock.calls).toEqual([['https://example.com']]);
  expect(screen.getByRole('heading')).toHaveTextContent('Terms');
});
