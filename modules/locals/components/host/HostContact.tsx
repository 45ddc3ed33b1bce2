/*
 * Offers the link to the question form in two places, the host's card and the bar at the foot of
 * narrow pages. Both share ContactLink and differ in styling and in what they report, so that
 * presses can be told apart by place.
 */
import { Analytics } from 'core/analytics/analytics';
import { trackEvent } from 'core/analytics/track-event';
import { useTranslation } from 'core/i18n/use-translation';
import { useParams } from 'core/navigation/router';
import { hostPath } from 'modules/locals/host-path';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import { FootBar } from 'modules/ui/components/layout/FootBar';
import { LoadingDots } from 'modules/ui/components/layout/LoadingDots';
import styles from './HostContact.module.css';

interface Props {
  /** The host isn't there yet; the question can be written all the same. */
  isLoading: boolean;
}

/**
 * While loading, dots replace the visible text, but the link keeps working and aria-label keeps
 * its name for screen readers.
 */
function ContactLink({ isLoading, className, report }: Props & { className?: string; report: () => void }) {
  const { t } = useTranslation();
  // Taken from the route and not from the host, because the link has to lead somewhere before the
  // host has arrived.
  const { pretty_url = '' } = useParams();
  const label = t('ExperiencePage.Button.contactMe');
  return (
    <LinkButton
      gradient
      className={className}
      to={hostPath(pretty_url, 'contact/ask-question/')}
      state={{ modal: true }}
      aria-label={label}
      onClick={report}
    >
      {isLoading ? <LoadingDots isWhite className={styles.Dots} /> : label}
    </LinkButton>
  );
}

/**
 * The card's report goes through trackEvent with two descriptions of the same press. The footer
 * calls Analytics.track with a label of its own.
 */
const reportContact = () =>
  trackEvent(
    { type: 'click', subject: 'host page', valueString: 'contact host' },
    { category: 'Host page', action: 'click', label: 'Contact host' },
  );

/** In the host's card. */
export const HostContactButton = ({ isLoading }: Props) => (
  <ContactLink isLoading={isLoading} className={styles.Contact} report={reportContact} />
);

/** The bar that stays at the bottom of a narrow page. */
export const HostContactFooter = ({ isLoading }: Props) => (
  <FootBar>
    <ContactLink
      isLoading={isLoading}
      className={styles.Button}
      report={() => Analytics.track('Host page', 'Click', 'Contact host mobile button')}
    />
  </FootBar>
);
