/*
 * Lists the feature flags as checkboxes and toggles them. `FeatureFlags` holds the real state; the
 * page keeps a copy for drawing and replaces the whole of it after each toggle.
 */
import { useState } from 'react';
import { FeatureFlags } from 'core/experiments/feature-flags';
import { Checkbox } from 'modules/ui/components/inputs/Checkbox';
import { Strong } from 'modules/ui/components/text/Strong';
import { DeveloperPage } from '../components/DeveloperPage';

/**
 * Pairs each flag with its present value, so that one state update redraws both.
 */
const readFlags = () => FeatureFlags.flagList.map((flag) => ({ flag, isSet: FeatureFlags.isSet(flag) }));

/** Turns features on trial on and off, for this device. */
export default function FeatureFlagsPage() {
  const [flags, setFlags] = useState(readFlags);
  return (
    <DeveloperPage
      title="Feature flags"
      explanation="Toggle one of these checkboxes to unlock its functionality."
      nothing="No feature flags available at this time."
      rows={flags.map(({ flag, isSet }) => (
        <li key={flag.localStorageKey}>
          <Checkbox
            value={flag.localStorageKey}
            checked={isSet}
            onChange={() => {
              // The toggle goes first, because the next line reads the flags again and would
              // otherwise bring back the old value.
              FeatureFlags.toggleFlag(flag);
              setFlags(readFlags());
            }}
          >
            <Strong>{flag.title}</Strong>
            {flag.description}
          </Checkbox>
        </li>
      ))}
    />
  );
}
