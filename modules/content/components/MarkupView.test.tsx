/*
 * Checks what `MarkupView` leaves of an editor's markup, by comparing the HTML that it draws with
 * the expected text.
 */
import { render } from '@testing-library/react';
import { expect, test } from 'vitest';
import { MarkupView } from './MarkupView';

// This test's window would fetch what stands in frames.
const { settings } = (window as unknown as { happyDOM: { settings: { navigation: object } } }).happyDOM;
Object.assign(settings.navigation, { disableChildFrameNavigation: true });

/**
 * The first child is the `div` that the view puts around everything, so its inner HTML is the
 * drawn markup alone.
 */
const drawn = (markup: string) => render(<MarkupView markup={markup} />).container.firstElementChild!.innerHTML;

// The `tbody` in the first result comes from the HTML parser. An unknown element such as `form`
// goes but its content stays, whereas `script`, `style` and `svg` go with all they hold.
test.each([
  [
    '<table class="wide"><tr><td colspan="2">a <b>b</b> <i>c</i></td></tr></table>',
    '<table class="wide"><tbody><tr><td colspan="2">a <b>b</b> <i>c</i></td></tr></tbody></table>',
  ],
  ['<img src="x.jpg" onerror="alert(1)">', '<img src="x.jpg">'],
  ['<a href="javascript:alert(1)" onclick="alert(1)">go</a>', '<a>go</a>'],
  ['<script>alert(1)</script><style>*{}</style><svg><a href="x">a</a></svg>b', 'b'],
  ['<form action="//thief.example"><p>kept</p></form>', '<p>kept</p>'],
  ['<iframe src="https://thief.example/embed/"></iframe>', ''],
  ['<iframe src="https://www.youtube.com/embed/x"></iframe>', '<iframe src="https://www.youtube.com/embed/x"></iframe>'],
])('keeps of %s what can do no harm', (markup, shown) => {
  expect(drawn(markup)).toBe(shown);
});
