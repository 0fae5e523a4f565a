/*
 * Checks the HTML reader against small fragments, and the decoder with one valid and one broken
 * encoding.
 */
import { decodeText, readHtml } from './newsHtml';

/**
 * Flattens a block into one string with its parts divided by '|': the marker first, then the runs,
 * bold ones in asterisks and a link in angle brackets after its text. A block without a marker
 * therefore starts with '|'.
 */
const written = (html: string) =>
  readHtml(html).map(({ marker = '', runs }) =>
    [
      marker,
      ...runs.map(({ text, bold, link }) => (bold ? `*${text}*` : text) + (link ? `<${link}>` : '')),
    ].join('|'),
  );

test.each([
  [
    '<p>Two days in <b>Houston</b> &amp; more.</p>\n<p>Seats</p>',
    ['|Two days in |*Houston*| & more.', '|Seats'],
  ],
  ['<ul><li>Board</li><li><p>Sensor</p></li></ul>', ['•|Board', '•|Sensor']],
  ['<ol><li>One<li>Two</ol>after', ['1.|One', '2.|Two', '|after']],
  ['one<br>two < three &#8217; &bogus;', ['|one', '|two < three ’ &bogus;']],
  ['<a href="https://example.com/?a=1&amp;b=2">page</a>', ['|page<https://example.com/?a=1&b=2>']],
  ['<a href=" JavaScript:alert(1)">no</a><a title="x>y" href=\'tel:555\'>call</a>', ['|no|call<tel:555>']],
  ['<script>alert("<p>")</script><style>p{}</style><img onerror="x()">text<!-- <b>', ['|text']],
  ['<b>never closed</p><p>still', ['|*never closed*', '|*still*']],
  ['', []],
])('reads %j', (html, expected) => expect(written(html)).toEqual(expected));

// '%25' decodes to '%', whereas '% d' is no valid escape, so decoding throws and the text comes
// back unchanged.
test('a text that is not rightly encoded is shown as it is', () => {
  expect(['100%25 done', '100% done'].map(decodeText)).toEqual(['100% done', '100% done']);
});
