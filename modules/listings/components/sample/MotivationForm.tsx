/*
 * Renders a form with one required answer per recommended tour, grouped into a fieldset for each
 * subcategory. Typing updates a flag that does nothing but restyle the button. Submitting reads
 * the answers out of the form itself rather than out of React state, and then moves on to the
 * confirmation page.
 */
import { useState, type SyntheticEvent } from 'react';
import { browserHistory } from 'core/navigation/history';
import { isProductionHost } from 'core/settings';
import type { SampleRecommendation } from 'modules/listings/sample-recommendations';
import { Page } from 'modules/page/components/Page';
import { Button } from 'modules/ui/components/buttons/Button';
import { AutoGrowTextArea } from 'modules/ui/components/inputs/AutoGrowTextArea';
import { Strong } from 'modules/ui/components/text/Strong';
import styles from './MotivationForm.module.css';

/** Asks why the host would be right for each of the tours, by their kind. What is written goes nowhere yet. */
export function MotivationForm({ recommendations }: { recommendations: readonly SampleRecommendation[] }) {
  // Affects the look of the button, which stays enabled, so pressing it too early lets the
  // browser's own validation point at the empty answer.
  const [isComplete, setIsComplete] = useState(false);
  // A Set keeps the first occurrence, so the fieldsets follow the order in which the kinds turn
  // up: food, city, food gives food, city.
  const kinds = [...new Set(recommendations.map(({ experience }) => experience.subCategory))];

  function submit(event: SyntheticEvent<HTMLFormElement>) {
    // Without this the browser would submit the form itself and load the page anew.
    event.preventDefault();
    // Iterating FormData gives pairs of field name and text, and each field is named after its
    // recommendation's id.
    const answers = [...new FormData(event.currentTarget)];
    const motivations = answers.map(([recommendation, motivation]) => ({ recommendation, motivation }));
    if (!isProductionHost()) console.info(motivations);
    // Replaces the history entry, so Back from the confirmation doesn't lead to the form again.
    browserHistory.replace('/host-recommendations/submit/confirmation/');
  }

  return (
    <Page column="narrow" heading="Thank you for your interests in these experiences!">
      <form
        className={styles.Form}
        onSubmit={submit}
        onChange={({ currentTarget }) => setIsComplete(currentTarget.checkValidity())}
      >
        {kinds.map((kind) => (
          <fieldset key={kind} className={styles.Kind}>
            <legend>
              Please tell us why you would be a perfect host for these tours in the <Strong weight="semi-bold">{kind}</Strong>{' '}
              category:
            </legend>
            {recommendations
              .filter(({ experience }) => experience.subCategory === kind)
              .map(({ id, experience }) => (
                <label key={id} className={styles.Question}>
                  <Strong weight="semi-bold" color="razzmatazz">
                    {experience.title}
                  </Strong>
                  <AutoGrowTextArea required name={id} placeholder="Type your answer here...." />
                </label>
              ))}
          </fieldset>
        ))}
        <Button gradient type="submit" className={isComplete ? undefined : styles.Incomplete}>
          Submit
        </Button>
      </form>
    </Page>
  );
}
