import type { ComponentProps } from 'react';
import { buttonClass, type ButtonVariants } from './button-variants';
import { ExternalAnchor } from './ExternalAnchor';

type Props = ButtonVariants & Omit<ComponentProps<typeof ExternalAnchor>, 'className'>;

/** A link out of the program (a form, a mail address) that looks like a button. */
export const ExternalLinkButton = ({ size, inverted, invertedBorder, gradient, plain, className, children, ...rest }: Props) => (
  <ExternalAnchor {...rest} className={buttonClass({ size, inverted, invertedBorder, gradient, plain, className })}>
    <span>{children}</span>
  </ExternalAnchor>
);
