import type { ComponentProps } from 'react';
import { buttonClass, type ButtonVariants } from './button-variants';
import { Link } from './Link';

type Props = ButtonVariants & ComponentProps<typeof Link>;

/** A link to a page of the program that looks like a button. */
export const LinkButton = ({ size, inverted, invertedBorder, gradient, plain, className, children, ...rest }: Props) => (
  <Link {...rest} className={buttonClass({ size, inverted, invertedBorder, gradient, plain, className })}>
    <span>{children}</span>
  </Link>
);
