/*
 * Lists the entries of `AB_TESTS`, each with the variant this device has, and lets the reader pick
 * another. The assignments are kept outside React, so the page draws from a copy in its state and
 * takes a new copy after each choice.
 */
import { useState } from 'react';
import { AB_TESTS } from 'core/experiments/ab-tests';
import { getAssignedVariant } from 'core/experiments/assignments';
import { setVariant } from 'core/experiments/experiments';
import { LabelledSelect } from 'modules/ui/components/inputs/LabelledSelect';
import { Strong } from 'modules/ui/components/text/Strong';
import { DeveloperPage } from '../components/DeveloperPage';
import styles from './AbTestsPage.module.css';

/**
 * `assigned` is an index into the test's `variants`, or -1 for none. The select offers -1 only
 * while that is the answer, so a choice can't be taken back to it here.
 */
const readTests = () => AB_TESTS.map((test) => ({ test, assigned: getAssignedVariant(test.id) }));

/** Chooses this device's variant of each running test. */
export default function AbTestsPage() {
  const [tests, setTests] = useState(readTests);
  // Writes first and reads afterwards: read the other way round, the select would go on showing
  // the old variant.
  const choose = (id: number, variant: number) => {
    setVariant(id, variant);
    setTests(readTests());
  };
  return (
    <DeveloperPage
      title="A/B tests"
      explanation="Select your desired A/B test variant."
      nothing="No A/B tests currently running."
      rows={tests.map(({ test: { id, title, description, variants }, assigned }) => (
        <li key={id}>
          <Strong>{title}</Strong>
          <p>{description}</p>
          <LabelledSelect
            className={styles.Variant}
            labelName="Variant"
            value={assigned}
            onChange={({ target }) => choose(id, Number(target.value))}
          >
            {assigned === -1 && <option value={-1}>Not in any variant</option>}
            {variants.map((name, variant) => (
              <option key={name} value={variant}>
                {variant} - {name}
              </option>
            ))}
          </LabelledSelect>
        </li>
      ))}
    />
  );
}
