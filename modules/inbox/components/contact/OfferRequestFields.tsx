/*
 * Draws the fields of an offer request over a form state that the caller owns. A single `open`
 * value says which picker is shown, so opening one closes the other. Day and time live joined in
 * one `start` string, which is split for drawing and put together again at each choice. Choices
 * and words go straight to the form, and only the open picker is remembered here.
 */
import { parseISO } from 'date-fns';
import { useState, type ReactNode } from 'react';
import clsx from 'clsx';
import { useDateText } from 'core/i18n/date-text';
import { useTranslation } from 'core/i18n/use-translation';
import { toDateString, type DateString } from 'core/time/days';
import { getHalfHourTimes, type TimeString } from 'core/time/times';
import { SelectorDropdownButton } from 'modules/experience/components/book-block/SelectorDropdownButton';
import { CalendarIcon } from 'modules/icons/components/CalendarIcon';
import { ClockIcon } from 'modules/icons/components/ClockIcon';
import { ProfileIcon } from 'modules/icons/components/ProfileIcon';
import { isAhead, LARGEST_GROUP, startOn, type ContactRequest } from 'modules/inbox/contact-request';
import { DatePickerCarousel } from 'modules/ui/components/dates/DatePickerCarousel';
import type { useForm } from 'modules/ui/components/forms/use-form';
import { FieldError } from 'modules/ui/components/inputs/FieldError';
import { NrOfPeopleSelector } from 'modules/ui/components/inputs/NrOfPeopleSelector';
import { Popover } from 'modules/ui/components/layers/Popover';
import { LabelledTextArea } from './LabelledTextArea';
import styles from './OfferRequestFields.module.css';
import { reportContact } from './report-contact';

/**
 * Derived from what `useForm` returns for this request, so a change there reaches the fields
 * without a second declaration.
 */
export type ContactFormState = ReturnType<typeof useForm<ContactRequest>>;

/**
 * The keys name the pickers that can be open, and the values are the labels reported when one
 * opens.
 */
const PICKERS = {
  date: 'Show date picker',
  time: 'Show time picker',
  people: 'Show people picker',
} as const;
type Picker = keyof typeof PICKERS;

/**
 * React calls this with the chosen time's button when it is attached and with null when it goes,
 * hence the checks. It moves the list alone, putting the button's top at half its height: an
 * offset of 600 in a list 200 high scrolls to 500. Since it stands outside the component, the ref
 * stays the same between draws, and a redraw doesn't scroll the list back under the reader's
 * finger.
 */
const showInList = (time: HTMLElement | null) => {
  const list = time?.closest(`.${styles.Times}`);
  if (time && list) list.scrollTop = time.offsetTop - list.clientHeight / 2;
};

interface Props {
  form: ContactFormState;
  /** Where the guest found the host, who asks accordingly. */
  page: 'ExperiencePage' | 'HostPage';
}

/** When, with how many, and with which wishes somebody would like to come. */
export function OfferRequestFields({ form, page }: Props) {
  const { t } = useTranslation();
  const writeDate = useDateText();
  const [open, setOpen] = useState<Picker | null>(null);
  const { start, adults, children } = form.values;
  const startError = form.errors.start;
  // `2030-05-04T14:30` gives `2030-05-04` and `14:30`. The cast relies on `start` having both
  // halves: without the `T`, `time` would be undefined.
  const [date, time] = start.split('T') as [DateString, TimeString];

  // The buttons for adults and children share the picker `people`, so both look open together and
  // either one closes it. An error in the start marks the buttons for day and time, but not these
  // two.
  const opener = (picker: Picker, testId: string, content: ReactNode) => (
    <SelectorDropdownButton
      isOpen={open === picker}
      error={picker !== 'people' && !!startError}
      className={styles.Opener}
      data-test-id={testId}
      onClick={() => {
        // `open` still holds the value from before the press, so opening is reported and closing
        // is not.
        if (open !== picker) reportContact('Click', PICKERS[picker]);
        setOpen(open === picker ? null : picker);
      }}
    >
      {content}
    </SelectorDropdownButton>
  );
  // All three popovers are drawn with the same `open`, so at most one of them shows, and closing
  // it from within sets that value back to null.
  const popover = (picker: Picker, name: string, className: string | undefined, content: ReactNode) => (
    <Popover noBackdrop name={name} show={open === picker} className={className} onClose={() => setOpen(null)}>
      {content}
    </Popover>
  );
  // A new day keeps the old time and a new time keeps the old day, and the pair goes through
  // `startOn`. Either choice closes its picker, whereas the one for people stays open, as its
  // numbers may take several presses.
  const changeStart = (day: DateString, hour: TimeString) => {
    setOpen(null);
    form.change({ start: startOn(day, hour) });
  };
  // Each time in the list is tested together with the chosen day, so another day can enable or
  // disable it. The questions are worded for the page on which the host was found, while their
  // placeholders are those of the host's page in both cases.
  return (
    <>
      <h2 className={styles.Heading}>{t('ExperiencePage.PersonalizedOfferForm.travelDateGroupSizeTitle')}</h2>
      <div className={styles.Row}>
        <div className={styles.Choices}>
          {opener(
            'date',
            'openDatePicker',
            <>
              <CalendarIcon width={16} height={20} />
              {writeDate(start, 'short')}
            </>,
          )}
          <div className={styles.Time}>
            {opener(
              'time',
              'openTimePicker',
              <>
                <ClockIcon width={19} height={19} />
                {time}
              </>,
            )}
            {popover(
              'time',
              'timeSelector',
              styles.Times,
              <div data-test-id="timesList">
                {getHalfHourTimes().map((one) => (
                  <button
                    key={one}
                    type="button"
                    disabled={!isAhead(`${date}T${one}`)}
                    aria-pressed={one === time}
                    ref={one === time ? showInList : undefined}
                    className={clsx(styles.ListItem, one === time && styles.ListItemActive)}
                    onClick={() => changeStart(date, one)}
                  >
                    {one}
                  </button>
                ))}
              </div>,
            )}
          </div>
        </div>
        {popover(
          'date',
          'datePopover',
          styles.Wide,
          <DatePickerCarousel
            slidesToShow={1}
            startDate={parseISO(date)}
            onSelectDate={(day) => changeStart(toDateString(day), time)}
          />,
        )}
        {startError && <FieldError role="alert">{startError}</FieldError>}
      </div>
      <div className={styles.Row}>
        <div className={styles.Choices}>
          {opener(
            'people',
            'openAdultsSelector',
            <>
              <ProfileIcon width={16} height={16} />
              {t(adults === 1 ? 'Common.adult' : 'Common.adults', { amountOfPeople: adults })}
            </>,
          )}
          {opener(
            'people',
            'openChildrenSelector',
            children === 1 ? t('Common.SearchInput.oneChild') : `${children} ${t('Common.children')}`,
          )}
        </div>
        {popover(
          'people',
          'peopleSelector',
          styles.Wide,
          <NrOfPeopleSelector
            nrOfAdultsInitialValue={adults}
            nrOfChildrenInitialValue={children}
            maxPeople={LARGEST_GROUP}
            onChange={(nrOfAdults, nrOfChildren) => form.change({ adults: nrOfAdults, children: nrOfChildren })}
          />,
        )}
      </div>
      <div className={styles.Questions}>
        <LabelledTextArea
          {...form.field('wishes')}
          labelName={t(`${page}.PersonalizedOfferForm.expectationsQuestion`)}
          placeholder={t('HostPage.PersonalizedOfferForm.expectationsPlaceholder')}
          initialRows={3}
        />
        <LabelledTextArea
          {...form.field('group')}
          labelName={t(`${page}.PersonalizedOfferForm.groupQuestion`)}
          placeholder={t('HostPage.PersonalizedOfferForm.groupPlaceholder')}
          initialRows={3}
        />
      </div>
    </>
  );
}
