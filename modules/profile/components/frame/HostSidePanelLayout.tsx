/*
 * Puts a side panel with logo, back button, title and optional help next to the content of a page.
 * The component decides nothing about leaving: `onGoBack` belongs to the caller, who may ask a
 * question first. Help has two forms. A caller's `onQuestionMark` takes over the click entirely,
 * and without it the panel opens and closes a short note of its own, for which it keeps the only
 * state here.
 */
import { useState, type ReactNode } from 'react';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useTranslation } from 'core/i18n/use-translation';
import { CrossIcon } from 'modules/icons/components/CrossIcon';
import { LogoMark } from 'modules/icons/components/LogoMark';
import { Page } from 'modules/page/components/Page';
import { useHeadingId } from 'modules/page/components/PageBody';
import { BackButton } from 'modules/ui/components/buttons/BackButton';
import { HelpButton } from 'modules/ui/components/buttons/HelpButton';
import styles from './HostSidePanelLayout.module.css';

interface Props {
  title: string;
  onGoBack: () => void;
  /** Explains the page in the page's own way. Without it phones get one sentence about what the profile is for. */
  onQuestionMark?: () => void;
  /**
   * Wins over `onQuestionMark`: with both given there is no help button.
   */
  noHelp?: boolean;
  children: ReactNode;
}

/** The frame of the pages on which hosts keep their profile and their payments: where they are on one side, the form on the other. */
export function HostSidePanelLayout({ title, onGoBack, onQuestionMark, noHelp = false, children }: Props) {
  const { t } = useTranslation();
  const isMobile = useIsMobile();
  const headingId = useHeadingId();
  // Concerns the built-in note alone. When the caller handles the question mark, the click never
  // reaches this state and the button stays marked as closed.
  const [showsHelp, setShowsHelp] = useState(false);
  // A wide screen without `onQuestionMark` gets no button, a phone without it gets the button and
  // the built-in note, and with it the button shows on both. The note asks for `hasHelp` too, so
  // it disappears along with its button if the screen becomes wide while it is open.
  const hasHelp = !noHelp && (isMobile || !!onQuestionMark);

  return (
    <Page title={title} column="none" className={styles.Layout}>
      <aside className={styles.Panel}>
        <div className={styles.PanelContent}>
          <LogoMark width={53} height={28} className={styles.Logo} />
          <BackButton className={styles.Back} onClick={onGoBack} />
          <div className={styles.Titles}>
            <p className={styles.Subtitle}>{t('HostProfile.Frame.subtitle')}</p>
            <div className={styles.TitleRow}>
              <h1 id={headingId} className={styles.Title}>
                {title}
              </h1>
              {hasHelp && (
                <HelpButton
                  label={t('HostProfile.Frame.help')}
                  isOpen={showsHelp}
                  className={styles.Help}
                  onClick={onQuestionMark ?? (() => setShowsHelp(!showsHelp))}
                />
              )}
            </div>
            {hasHelp && !onQuestionMark && showsHelp && (
              <div role="note" className={styles.Tooltip}>
                <p>{t('HostProfile.Frame.whatFor')}</p>
                <button
                  type="button"
                  className={styles.CloseTooltip}
                  aria-label={t('HostProfile.Frame.closeHelp')}
                  onClick={() => setShowsHelp(false)}
                >
                  <CrossIcon width={12} height={12} />
                </button>
              </div>
            )}
          </div>
        </div>
      </aside>
      <div className={styles.Content}>{children}</div>
    </Page>
  );
}
