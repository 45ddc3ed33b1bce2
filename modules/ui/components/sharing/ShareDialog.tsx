/*
 * Shows a link to copy and four buttons for sharing it, in a modal that fills the screen on
 * mobile. Each button first calls its function from `platform/sharing` and then tells `onShare`
 * which network was chosen. Neither step closes the dialog; that is left to `onClose`.
 */
import type { ReactNode } from 'react';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useTranslation } from 'core/i18n/use-translation';
import { openMailComposer, sendOnMessenger, shareOnFacebook, shareOnTwitter } from 'platform/sharing';
import { Modal, ModalBody } from '../layers/Modal';
import { LinkToCopy } from './LinkToCopy';
import { EmailButton, FacebookButton, MessengerButton, TwitterButton } from './ShareButtons';
import styles from './ShareDialog.module.css';

interface Props {
  /**
   * Both the visible heading and the name of the dialog for screen readers.
   */
  title: string;
  url: string;
  /**
   * The whole text for Twitter. `url` isn't added to it, so an address that should appear has to
   * be in here.
   */
  tweet: string;
  /**
   * Passed on just as it is, again without `url`.
   */
  mail: { subject: string; body: string };
  /** Told where the link went. */
  onShare?: (network: 'Facebook' | 'Facebook Messenger' | 'Twitter' | 'Email') => void;
  onClose: () => void;
  /** What is shared, as a picture. */
  children: ReactNode;
}

/** Hands an address on where neither the phone nor the browser has a way of its own. */
export function ShareDialog({ title, url, tweet, mail, onShare, onClose, children }: Props) {
  const { t } = useTranslation();
  const isMobile = useIsMobile();
  return (
    <Modal show fullscreen={isMobile} className={styles.ShareDialog} aria-label={title} onClose={onClose}>
      <ModalBody className={styles.Body}>
        <h2 className={styles.Title}>{title}</h2>
        {children}
        <LinkToCopy url={url} label={t('Referral.ShareBlock.shareYourLink')} />
        <p className={styles.Divider}>{t('HostPage.Share.options')}</p>
        <div className={styles.ShareButtons}>
          <FacebookButton
            className={styles.ShareButton}
            onClick={() => {
              // `onShare` is told directly after the call, without waiting for a result: it learns
              // what was chosen, not whether anything was posted. Copying the link isn't reported.
              shareOnFacebook(url, '');
              onShare?.('Facebook');
            }}
          />
          <MessengerButton
            className={styles.ShareButton}
            onClick={() => {
              sendOnMessenger(url, url);
              onShare?.('Facebook Messenger');
            }}
          />
          <TwitterButton
            className={styles.ShareButton}
            onClick={() => {
              // Opens a window, so it has to run straight from the press; browsers tend to block
              // windows that open later.
              shareOnTwitter(tweet);
              onShare?.('Twitter');
            }}
          />
          <EmailButton
            className={styles.ShareButton}
            onClick={() => {
              // Also opens a window, which is closed again after a moment if it is still blank.
              openMailComposer(mail.subject, mail.body);
              onShare?.('Email');
            }}
          />
        </div>
      </ModalBody>
    </Modal>
  );
}
