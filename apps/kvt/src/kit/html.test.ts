import {blocksOfHtml, textOfHtml} from './html'

/** "1.*bold* plain" */
const drawn = (html: string) =>
  blocksOfHtml(html).map(({marker = '', depth, runs}) => {
    const text = runs.map(({text: words, isBold, isItalic}) => (isBold ? `*${words}*` : isItalic ? `/${words}/` : words)).join('')
    return '  '.repeat(Math.max(0, depth - 1)) + marker + text
  })

test.each([
  ['paragraphs', '<p>One</p>\n  <p>Two<br>lines</p>', ['One', 'Two\nlines']],
  ['line breaks that are spelled out', String.raw`<p>Pool\n\nGym</p>\n`, ['Pool\nGym']],
  ['emphasis', '<p><b>Near</b> the <i>park</i></p>', ['*Near* the /park/']],
  ['a bulleted list', '<ul>\n<li>Pool</li>\n<li><p>Gym</p></li>\n</ul>After', ['•Pool', '•Gym', 'After']],
  [
    'lists in lists',
    '<ol><li>One<ul><li>Inner</li><li>Other</li></ul></li><li>Two<ol><li>First</li></ol></li></ol>',
    ['1.One', '  •Inner', '  •Other', '2.Two', '  1.First'],
  ],
  ['tags that it does not know', '<div>Close to <span style="a > b">trains</span></div><h5>Shops</h5>', ['Close to trains', 'Shops']],
  ['entities', '<p>Lot&nbsp;5 &amp; 6 &#8211; &quot;new&quot; &unknown;</p>', ['Lot\u00a05 & 6 – "new" &unknown;']],
  [
    'what else writers type',
    '<p>22&#39; &times; 75&#39;, 2&frac12;-storey, the owner&#146;s caf&eacute;</p>',
    ["22' × 75', 2½-storey, the owner’s café"],
  ],
  ['rows of a table', '<table><tr><td>Type A</td><td>RM 1</td></tr><tr><td>Type B</td></tr></table>', ['Type A RM 1', 'Type B']],
  [
    'what office programs leave behind',
    '<!DOCTYPE html><style>p > a {color: red}</style><?xml:namespace prefix = o /><p><![if !supportLists]>Pool<![endif]><o:p></o:p></p>',
    ['Pool'],
  ],
  ['broken marks', 'a < b <!-- <p>hidden</p> --> c</b> <b>d', ['a < b  c *d*']],
])('reads %s', (_, html, blocks) => expect(drawn(html)).toEqual(blocks))

test('its beginning in words keeps the lines apart and the words too', () => {
  expect(textOfHtml('<p><b>Freehold</b> <i>condo</i></p><div>Two pools</div><ul><li>Gym</li></ul>')).toBe('Freehold condo\nTwo pools\nGym')
})

test('nothing that somebody writes holds it up', () => {
  const before = performance.now()
  for (const piece of ['<a "', '<!--', '<!', '<style>', '<', '<li>', '&#']) textOfHtml(piece.repeat(3000))
  expect(performance.now() - before).toBeLessThan(1000)
})
