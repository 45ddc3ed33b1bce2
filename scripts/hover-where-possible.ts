import type { AcceptedPlugin, Rule } from 'postcss';

/** ":is(:hover, :focus)" has more to say. */
const IS_HOVERED = /:hover(?!,)/;

const isWhereHovering = ({ parent }: Rule) =>
  parent?.type === 'atrule' && 'params' in parent && parent.params === '(hover: hover)';

/** A tap leaves what it touched "hovered" until the next one: such styles count only where a pointer can hover. */
export const hoverWherePossible = (): AcceptedPlugin => ({
  postcssPlugin: 'hover-where-possible',
  Rule(rule, { AtRule }) {
    const hovered = rule.selectors.filter((selector) => IS_HOVERED.test(selector));
    if (!hovered.length || isWhereHovering(rule)) return;
    const media = new AtRule({ name: 'media', params: '(hover: hover)' });
    media.append(rule.clone({ selectors: hovered }));
    rule.after(media);
    if (hovered.length === rule.selectors.length) rule.remove();
    else rule.selectors = rule.selectors.filter((selector) => !hovered.includes(selector));
  },
});
