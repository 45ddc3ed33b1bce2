/*
 * Greets the reader in the name of an expert and takes down a message. The form starts with the
 * draft kept for this expert and writes each change back, so the words outlast the editor.
 * Submitting hands them to onSend and leaves the draft in place; PersonalizeSendStep empties it
 * once it passes a message on. Phones get a close button and a smaller layout.
 */
import { useEffect, useRef } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useTranslation } from 'core/i18n/use-translation';
import type { PublicHostProfile } from 'core/records/host';
import { CloseIcon } from 'modules/icons/components/CloseIcon';
import { SendIcon } from 'modules/icons/components/SendIcon';
import { drafts } from 'modules/conversations/unsent-words';
import { useHeadingId } from 'modules/page/components/PageBody';
import { Button } from 'modules/ui/components/buttons/Button';
import { useForm } from 'modules/ui/components/forms/use-form';
import { AutoGrowTextArea } from 'modules/ui/components/inputs/AutoGrowTextArea';
import { Image } from 'modules/ui/components/pictures/Image';
import styles from './MessageEditor.module.css';

interface Props {
  expert: PublicHostProfile;
  /**
   * Gets the message as the form holds it; trimming only serves to decide whether the button is
   * enabled.
   */
  onSend: (text: string) => void;
  onClose: () => void;
}

/**
 * Changes the first letter only: 'anna maria' becomes 'Anna maria'. An empty name stays empty.
 */
const capitalized = (name: string) => name.charAt(0).toUpperCase() + name.slice(1);

/** The travel expert says hello, and waits for an answer. */
export function MessageEditor({ expert, onSend, onClose }: Props) {
  const { t } = useTranslation();
  const isMobile = useIsMobile();
  const headingId = useHeadingId();
  // A ref, because nothing on the screen depends on it and a change needn't render again.
  const hasBegun = useRef(false);
  const firstName = capitalized(expert.firstName);
  const form = useForm({
    start: { message: drafts.read(expert.id) },
    async send({ message }) {
      // Tracked with the first send and not again while the editor stays mounted, even if more
      // sends follow.
      if (!hasBegun.current) Analytics.track(window.currentPageCategory, 'Start writing');
      hasBegun.current = true;
      onSend(message);
    },
  });
  const { message } = form.values;
  // Follows the form's value instead of the input's events, so any change to the value reaches the
  // draft.
  useEffect(() => drafts.write(expert.id, message), [expert.id, message]);

  // Used for both pictures of the expert. The size sets the room on the page as well as the crop
  // that is asked for, so both are square.
  const face = (size: number, alt: string, className?: string) => (
    <Image
      animate
      src={expert.photo}
      alt={alt}
      width={size}
      height={size}
      options={{ width: size, height: size, crop: 'thumb', gravity: 'face' }}
      className={className}
    />
  );
  const Greeting = isMobile ? 'h1' : 'h2'; // a phone has no room for the heading
  const label = t('Personalize.Editor.sendMessage', { firstName });
  // Just one heading carries headingId: on a phone the greeting, which is the h1 there, and
  // elsewhere the heading above it. Giving it to both would duplicate an id in the page.
  return (
    <div className={styles.MessageEditor}>
      {isMobile ? (
        <button type="button" className={styles.Close} aria-label={t('Forms.Buttons.close')} onClick={onClose}>
          <CloseIcon width={20} height={20} />
        </button>
      ) : (
        <h1 id={headingId} className={styles.Heading}>
          {t('Personalize.Editor.heading')}
        </h1>
      )}
      <header className={styles.Expert}>
        {face(isMobile ? 64 : 72, t('Personalize.Editor.expertPicture'))}
        <div>
          <Greeting id={isMobile ? headingId : undefined} className={styles.Greeting}>
            {t('Personalize.Editor.niceToMeetYou')} {t('Personalize.Editor.iAm', { firstName })}
          </Greeting>
          <p>{expert.personal_title || t('Personalize.Editor.travelExpert')}</p>
        </div>
      </header>
      <div className={styles.Chat}>
        {face(24, t('Personalize.Editor.chatPicture', { firstName }))}
        <div className={styles.Bubble}>
          <p>{t('Personalize.Editor.excited')}</p>
          <p>{t('Personalize.Editor.tellMe')}</p>
        </div>
      </div>
      <form {...form.props} className={styles.Form}>
        <label htmlFor="personalize-message" className={styles.Caption}>
          <span className={styles.Plane}>
            <SendIcon width={11} height={11} />
          </span>
          {label}
        </label>
        <AutoGrowTextArea
          {...form.field('message')}
          id="personalize-message"
          initialRows={isMobile ? 1 : 3}
          placeholder={t('Personalize.Editor.hello', { firstName })}
        />
        <Button size="S" type="submit" fullWidth={!isMobile} disabled={!message.trim()}>
          {t('PersonalizedOfferForm.Button.send')}
        </Button>
      </form>
    </div>
  );
}
