/*
 * Makes the four share buttons from one factory that fixes look, label and icon. The rest of the
 * props go on to `Button`.
 */
import clsx from 'clsx';
import type { ComponentProps, ReactNode } from 'react';
import { EnvelopeIcon } from 'modules/icons/components/EnvelopeIcon';
import { SocialIcon } from 'modules/icons/components/SocialIcon';
import { Button } from '../buttons/Button';
import styles from './ShareButtons.module.css';

type Props = ComponentProps<typeof Button>;

/** A button in the colours of a network. What it shares, and how, is up to its `onClick`. */
const shareButton = (look: string | undefined, label: string, icon: ReactNode) =>
  function ShareButton({ className, ...rest }: Props) {
    // `type` stands before the caller's props and can be replaced by them; the icon and label
    // stand inside and take the place of any `children` passed in. The caller's class is added to
    // the button's own.
    return (
      <Button type="button" {...rest} className={clsx(styles.ShareButton, look, className)}>
        {icon}
        {label}
      </Button>
    );
  };

const network = (name: string, size: number) => <SocialIcon name={name} width={size} height={size} className={styles.Icon} />;

/**
 * Made once, when the module loads. Calling `shareButton` during a render would give React a new
 * component type each time, and it would mount the button anew.
 */
export const FacebookButton = shareButton(styles.FacebookButton, 'Facebook', network('facebook', 16));
export const MessengerButton = shareButton(styles.MessengerButton, 'Messenger', network('messenger', 16));
export const TwitterButton = shareButton(styles.TwitterButton, 'Twitter', network('twitter', 18));
export const EmailButton = shareButton(styles.EmailButton, 'Email', <EnvelopeIcon className={styles.Icon} />);
