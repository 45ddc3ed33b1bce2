/*
 * Shows the description of an experience below its photos and decides which version of the text is
 * read. One visibility flag sets the slider running and sends a single event. The translated state
 * counts only where there is a machine translation and none by a person, which is also when the
 * button is offered.
 */
import { useEffect, useState } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { trackEvent } from 'core/analytics/track-event';
import { useInView } from 'core/browser/use-in-view';
import { useTranslation } from 'core/i18n/use-translation';
import type { Experience } from 'core/records/experience';
import { getPhotoText } from 'modules/experience/experience-texts';
import { ReadMoreText } from 'modules/ui/components/text/ReadMoreText';
import { useBreakpoint } from 'modules/ui/responsive';
import { TranslateButton } from '../reviews/TranslateButton';
import styles from './ExperienceExpect.module.css';
import { ExperienceSectionTitle } from './ExperienceSectionTitle';
import { PhotoSlider } from './PhotoSlider';

const LARGE = { width: 750, height: 424 };
/**
 * The sizes don't simply grow with the breakpoint: md is narrower than sm, 580 against 672.
 */
const SIZES = {
  xs: { width: 360, height: 200 },
  sm: { width: 672, height: 376 },
  md: { width: 580, height: 328 },
  lg: LARGE,
  xl: LARGE,
};

/** What a host tells of the experience, with its photos. A translation made by a person goes before the text as written. */
export function ExperienceExpect({ experience }: { experience: Experience }) {
  const { t, language } = useTranslation();
  const [translated, setTranslated] = useState(false);
  const { description, description_auto_translated: byMachine, description_manual_translated: byPerson } = experience;
  const size = SIZES[useBreakpoint()];
  // With triggerOnce, isNear stays true once the section has come within 100px of the viewport. So
  // the event isn't sent again on scrolling back, and scrolling away doesn't turn isRunning off.
  const [watch, isNear] = useInView({ rootMargin: '100px', triggerOnce: true });

  useEffect(() => {
    if (isNear) Analytics.track('Experience page', 'Experience Photo Slider visible');
  }, [isNear]);

  const toggle = () => {
    // The event names the state the press leads to, while translated still holds the old one.
    const valueString = translated ? 'off' : 'on';
    trackEvent({ type: 'click', subject: 'translate button', valueString, id: "what's the plan" });
    setTranslated(!translated);
  };
  const reportReading = () =>
    trackEvent(
      { type: 'click', subject: 'read more button', valueString: 'enable', id: "what's the plan" },
      { category: 'Experience page', action: 'Click', label: 'Read more' },
    );
  // The order decides. English readers get the description as it is; others get the person's
  // translation, then the machine's if they asked for it, and otherwise the original. Because of
  // ||, an absent or empty translation falls through to the next choice.
  const text = language === 'en' ? description : byPerson || (translated && byMachine) || description;
  return (
    <section ref={watch}>
      <ExperienceSectionTitle>{t('ExperiencePage.Titles.whatYouCanExpect')}</ExperienceSectionTitle>
      {experience.photos.length > 0 && (
        <PhotoSlider
          {...size}
          hasDots
          className={styles.Slider}
          photos={experience.photos}
          isRunning={isNear}
          alt={({ url }) => getPhotoText({ ...experience, mainPhoto: url })}
        />
      )}
      {!byPerson && byMachine && <TranslateButton translated={translated} onClick={toggle} />}
      <ReadMoreText className={styles.Text} text={text} onReadMoreButton={reportReading} />
    </section>
  );
}
