/*
 * Shows a text that gets cut and one that doesn't.
 */
import type { Examples } from 'modules/ui/examples';
import { ReadMoreText } from './ReadMoreText';

/**
 * Has a space after its 160th character, where the default cut looks for one.
 */
const story =
  'I plan this walk like a military operation and it feels like a holiday. No stretch is longer than eight minutes, every stop has a toilet, and the grown-ups get a spritz while the little ones judge the ice cream.';

export default {
  title: 'ReadMoreText',
  cases: { long: <ReadMoreText text={story} />, short: <ReadMoreText text="All of it." /> },
} satisfies Examples;
