/*
 * Lets the host set the notice for the experience whose id is in the address. The experiences, the
 * stored notice and the maximum are asked for separately; the form waits for the first two, and
 * the list is needed only for the title. Stored hours and the default go through the same form,
 * and saving leads back to the list of notices.
 */
import { useState } from 'react';
import { announce } from 'core/browser/announce';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { useParams } from 'core/navigation/router';
import { Loaded } from 'modules/page/components/Loaded';
import { Page } from 'modules/page/components/Page';
import { Button } from 'modules/ui/components/buttons/Button';
import { ValidationError } from 'modules/ui/components/forms/ValidationError';
import { EXCEPTION_BOOK_AHEAD_OPTIONS } from '../book-ahead-options';
import { BookAheadTimeInput } from '../components/settings/BookAheadTimeInput';
import { SettingsTopBar } from '../components/settings/SettingsTopBar';
import { useBookAheadTime, useHostExperienceList, useMaxBookAheadTime, useSaveBookAheadTime } from '../use-book-ahead-time';

/**
 * Where the bar leads, and what goBack is given once the notice is saved.
 */
const ABOVE = '/host-agenda/settings/book-ahead-time/';
/** What the slider shows for an experience without a notice of its own. */
const FIRST_HOURS = 3;

/** The notice that one experience needs. */
export default function BookAheadExceptionPage() {
  const { t } = useTranslation();
  const { id = '' } = useParams();
  const experiences = useHostExperienceList();
  // Undefined while the list loads and also when it has no such id; the heading then holds a space
  // that keeps its line.
  const title = experiences.data?.find((experience) => experience.id === id)?.details.title;
  const load = useBookAheadTime(id);
  const maximum = useMaxBookAheadTime(id);
  const saving = useSaveBookAheadTime(id, () => {
    announce(t('HostProfile.Frame.saved'));
    browserHistory.goBack(ABOVE);
  });
  // Empty until the slider is moved, so the stored hours show without being copied into state.
  const [chosen, setChosen] = useState<number>();

  // Takes the stored hours, or 3 where there are none, and saving without touching the slider
  // stores just that number. A chosen 0 survives: with 5 stored, 0 ?? 5 is 0, where || would bring
  // back 5.
  const draw = (own: number) => (
    <>
      <BookAheadTimeInput hours={chosen ?? own} times={EXCEPTION_BOOK_AHEAD_OPTIONS} maximum={maximum} onChange={setChosen} />
      <ValidationError error={saving.error} />
      <Button gradient fullWidth isLoading={saving.isRunning} onClick={() => void saving.run(chosen ?? own)}>
        {t('HostAgenda.BookAheadTime.saveSettings')}
      </Button>
    </>
  );
  return (
    <>
      <SettingsTopBar above={ABOVE} />
      {/* The title's line is there before the title. */}
      <Page title={title} heading={title ?? '\u00a0'} column="narrow">
        <Loaded from={experiences}>
          {() => (
            <Loaded from={load} empty={draw(FIRST_HOURS)}>
              {draw}
            </Loaded>
          )}
        </Loaded>
      </Page>
    </>
  );
}
