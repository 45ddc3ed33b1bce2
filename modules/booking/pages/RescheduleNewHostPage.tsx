/*
 * Presents a booking's new host in two stages. HeldBooking yields the booking, whose own host
 * record is enough for a name, a photo and the links. useHost then looks up the fuller profile by
 * the host's pretty_url, and its title, rating and languages join in once there is data. Below
 * that come the ways onward: a chat with the host, the booking's details and an email to support.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { useParams } from 'core/navigation/router';
import type { Booking } from 'core/records/booking';
import { settings } from 'core/settings';
import { getReviewsText } from 'modules/experience/experience-texts';
import { useHost } from 'modules/experience/use-host';
import { GlobeIcon } from 'modules/icons/components/GlobeIcon';
import { MessagePage } from 'modules/page/components/MessagePage';
import { Page } from 'modules/page/components/Page';
import { ExternalLinkButton } from 'modules/ui/components/buttons/ExternalLinkButton';
import { Link } from 'modules/ui/components/buttons/Link';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import { Avatar } from 'modules/ui/components/pictures/Avatar';
import { Rating } from 'modules/ui/components/text/Rating';
import { Strong } from 'modules/ui/components/text/Strong';
import { ForGuest } from '../components/ForGuest';
import { HeldBooking } from '../components/HeldBooking';
import styles from '../components/reschedule/Reschedule.module.css';

/** Introduces the host who takes a booking over. */
export default function RescheduleNewHostPage() {
  const { t } = useTranslation();
  const { bookingId = '' } = useParams();
  const title = t('Reschedule.NewHost.title');
  return (
    <ForGuest>
      <Page column="none" title={title}>
        <MessagePage title={title}>
          <HeldBooking id={bookingId}>{(booking) => <NewHost booking={booking} />}</HeldBooking>
        </MessagePage>
      </Page>
    </ForGuest>
  );
}

/**
 * Takes the host from the booking, so the page introduces whoever the record names at that moment.
 */
function NewHost({ booking: { id, host } }: { booking: Booking }) {
  const { t, rich } = useTranslation();
  // Only the data is read, not the load's status. While there is none, or if it never comes, the
  // page stays usable with what the booking tells.
  const profile = useHost(host.pretty_url).data;
  // Name and photo come from the same source, never one from each. They may change once when the
  // profile arrives.
  const { firstName, photo } = profile ?? host;
  const name = (
    <Strong weight="semi-bold" color="razzmatazz">
      {firstName}
    </Strong>
  );
  // The links use the booking's host rather than the profile, so they work before it is loaded.
  // The languages are left out when the list is empty, as the label would otherwise stand alone.
  return (
    <>
      <p>{rich('Reschedule.NewHost.foundNewHost', { hostName: name })}</p>
      <section className={styles.NewHost}>
        <h2>{t('Reschedule.NewHost.meet')}</h2>
        <Avatar size={80} url={photo} />
        <Strong>{firstName}</Strong>
        {profile && (
          <>
            <span>{profile.personal_title}</span>
            <span>
              <Rating rating={profile.rating} />
              {getReviewsText(profile.extraInfo.total_reviews)}
            </span>
            {profile.spokenLanguages.length > 0 && (
              <span data-test-id="HostSpokenLangs">
                <GlobeIcon width={16} height={16} /> {t('ExperiencePage.ExperienceHostDetails.ISpeak')}{' '}
                <Strong>{profile.spokenLanguages.join(', ')}</Strong>
              </span>
            )}
          </>
        )}
        <Link to={`/host/${encodeURIComponent(host.pretty_url)}/`}>{t('Reschedule.NewHost.fullProfile')}</Link>
      </section>
      <div className={styles.NextSteps}>
        <LinkButton to={`/messages/${host.id}/chat/`}>{t('Reschedule.NewHost.message', { hostName: firstName })}</LinkButton>
        <LinkButton to={`/schedule/${id}/details/`} invertedBorder>
          {t('Reschedule.NewHost.toDetails')}
        </LinkButton>
      </div>
      <div className={styles.Questions}>
        <p>
          <Strong weight="semi-bold">{t('Reschedule.NewHost.questions')}</Strong> {t('Reschedule.NewHost.contactUs')}
        </p>
        <ExternalLinkButton size="S" invertedBorder href={`mailto:${settings.supportEmail}`}>
          {t('Reschedule.NewHost.sendEmail')}
        </ExternalLinkButton>
      </div>
    </>
  );
}
