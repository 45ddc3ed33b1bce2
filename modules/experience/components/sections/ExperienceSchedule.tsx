/*
 * Shows the courses of an experience that has a menu, and otherwise its itinerary, with a link to
 * customize it. Both views gather the written, machine-made and personal versions in one object.
 * offersTranslation judges from it whether the button appears, and translateProgramme turns it,
 * the language and the translated flag into the steps to show. Each view keeps that flag itself,
 * starting with the original.
 */
import { useState } from 'react';
import { trackEvent } from 'core/analytics/track-event';
import { useTranslation } from 'core/i18n/use-translation';
import { capitalized } from 'core/text/capitalized';
import { getCustomizationLink, isBikeTourOfSeveralHosts, type PageSubject } from 'modules/experience/page-subject';
import { offersTranslation, translateProgramme } from 'modules/experience/translated-programme';
import { CuisineIcon } from 'modules/icons/components/CuisineIcon';
import { MarkerIcon } from 'modules/icons/components/MarkerIcon';
import { formatCityName } from 'modules/places/display-names';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import { TranslateButton } from '../reviews/TranslateButton';
import styles from './ExperienceSchedule.module.css';
import { ExperienceSectionTitle } from './ExperienceSectionTitle';
import { Stop, Stops } from './Stops';

/** The day, told step by step; the courses, where it is a dinner. */
export const ExperienceSchedule = (subject: PageSubject) =>
  subject.experience.menu?.length ? <ExampleMenu {...subject} /> : <ItineraryPlan {...subject} />;

/**
 * The order matters: a bike tour of several hosts gets its own text even if isOriginals is set,
 * and the host's first name is used only when neither case applies.
 */
function PersonalizeText({ experience, isOriginals, host }: PageSubject) {
  const { t } = useTranslation();
  if (isBikeTourOfSeveralHosts(experience)) return t('ExperiencePage.SubTitles.checkOutThePlan');
  if (isOriginals) return t('ExperiencePage.SubTitles.feelFreeToPersonalizeHostOfChoice');
  return t('ExperiencePage.SubTitles.feelFreeToPersonalizeWithHost', { hostName: host.firstName });
}

/**
 * Takes the whole subject rather than the experience alone, because PersonalizeText also needs
 * host and isOriginals.
 */
function ExampleMenu(subject: PageSubject) {
  const { t, language } = useTranslation();
  const [translated, setTranslated] = useState(false);
  // ExperienceSchedule comes here only with at least one course; the default is there because the
  // menu is optional in the type.
  const { menu = [], menu_auto_translated: byMachine, menu_manual_translated: byPerson } = subject.experience;
  // The button and the steps are worked out from this same object, so a version added for one is
  // there for the other.
  const versions = { written: menu, byMachine, byPerson };
  const toggle = () => {
    // Worked out from the state before the press: false gives 'on', as translation is about to be
    // shown.
    const valueString = translated ? 'off' : 'on';
    trackEvent({ type: 'click', subject: 'translate button', valueString, id: 'example menu' });
    setTranslated(!translated);
  };
  return (
    <section>
      <ExperienceSectionTitle>{t('ExperiencePage.Titles.exampleMenu')}</ExperienceSectionTitle>
      <p className={styles.Intro}>
        {t('ExperiencePage.SubTitles.thisIsWhatOurDinnerCouldLookLike')}
        <br />
        <PersonalizeText {...subject} />
      </p>
      {offersTranslation(versions) && <TranslateButton translated={translated} onClick={toggle} />}
      <Stops>
        {translateProgramme(versions, language, translated).map(({ when, what }, index) => (
          <Stop key={index} when={when} what={what} icon={index === 0 && <CuisineIcon width={17} height={17} />} />
        ))}
      </Stops>
    </section>
  );
}

/**
 * A first step whose written time contains "meet", in upper or lower case, is taken for the
 * meeting point and cut from the list: 'Meeting' makes first 1, 'Lunch' or an empty schedule makes
 * it 0. The test reads the written schedule, but the cut is applied to whichever version is shown,
 * so translations need to keep the order of steps.
 */
function ItineraryPlan(subject: PageSubject) {
  const { t, language } = useTranslation();
  const [translated, setTranslated] = useState(false);
  const { experience } = subject;
  const { schedule, schedule_auto_translated: byMachine, schedule_manual_translated: byPerson, attributes } = experience;
  // Formatted once for both uses in the top stop: the pick-up text and the address line.
  const city = formatCityName(subject.city);
  const versions = { written: schedule, byMachine, byPerson };
  // Decides both texts of the top stop. Without pick-up, the meeting point and the city are
  // joined, as in 'Station - Madrid'; if there is no meeting point, filtering leaves the city
  // alone, without a dangling dash.
  const isPickUp = attributes.meetOption === 'guest-pickup';
  /** The meeting point has its own place at the top. */
  const first = /meet/i.test(schedule[0]?.when ?? '') ? 1 : 0;
  // Only reports the press. Where it leads is set by the link's own target and state.
  const reportPress = () =>
    trackEvent(
      { type: 'click', subject: 'customize plan', valueString: 'contact host' },
      { category: 'customize plan', action: 'Click', label: 'contact host' },
    );
  // The steps are numbered after the cut, so the first one listed gets index 0 even if a meeting
  // step was taken out before it.
  return (
    <section>
      <ExperienceSectionTitle>{t('ExperiencePage.Titles.thisIsThePlan')}</ExperienceSectionTitle>
      <p className={styles.Intro}>
        {t(
          isBikeTourOfSeveralHosts(experience)
            ? 'ExperiencePage.SubTitles.bikeTourText'
            : 'ExperiencePage.SubTitles.checkOutWhatWeAreGoingToDo',
        )}
        <br />
        <PersonalizeText {...subject} />
      </p>
      {offersTranslation(versions) && <TranslateButton translated={translated} onClick={() => setTranslated(!translated)} />}
      <Stops>
        {experience.experienceType !== 'online' && (
          <Stop
            icon={<MarkerIcon width={17} height={22} />}
            when={t(isPickUp ? 'ExperiencePage.ExperienceDetails.guestPickUp' : 'ExperiencePage.ExperienceDetails.meetingPoint')}
            what={
              isPickUp
                ? t('ExperiencePage.ExperienceMap.youWillBePickedUp', { city })
                : capitalized([attributes.meetingPoint, city].filter(Boolean).join(' - '))
            }
          />
        )}
        {translateProgramme(versions, language, translated)
          .slice(first)
          .map(({ when, what }, index) => (
            <Stop key={index} index={index} when={when} what={what} />
          ))}
      </Stops>
      <LinkButton
        invertedBorder
        className={styles.Customize}
        to={getCustomizationLink(experience)}
        state={{ modal: true }}
        onClick={reportPress}
      >
        {t('ExperiencePage.ThisIsThePlan.customizeButton')}
      </LinkButton>
    </section>
  );
}
