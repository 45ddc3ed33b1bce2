import type { ComponentProps } from 'react';
import { buttonClass, type ButtonVariants } from './button-variants';
import { OutsideLink } from './OutsideLink';

type Props = ButtonVariants & Omit<ComponentProps<typeof OutsideLink>, 'className'>;

/** A link out of the program (a form, a mail address) that looks like a button. */
export const ExternalLinkButton = ({ size, inverted, invertedBorder, gradient, plain, className, children, ...rest }: Props) => (
  <OutsideLink {...rest} className={buttonClass({ size, inverted, invertedBorder, gradient, plain, className })}>
    <span>{children}</span>
  </OutsideLink>
);
