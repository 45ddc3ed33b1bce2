/*
 * Shows how many recommendations are selected and leads on to the application. Both components
 * read the shared selection, so they need no props.
 */
import { browserHistory } from 'core/navigation/history';
import { Button } from 'modules/ui/components/buttons/Button';
import { Strong } from 'modules/ui/components/text/Strong';
import { useSampleRecommendations } from './SampleRecommendationsProvider';

export function SelectionIndicator() {
  const { length } = useSampleRecommendations().state.selectedRecommendations;
  if (length === 0) return <p>No experiences selected</p>;
  return (
    <p>
      You have{' '}
      <Strong weight="semi-bold" color="razzmatazz">
        {length}
      </Strong>{' '}
      experiences selected
    </p>
  );
}

/**
 * Disabled until something is selected. It pushes a history entry, so Back returns to the page it
 * was pressed on.
 */
export const SubmitApplicationsButton = () => (
  <Button
    fullWidth
    gradient
    disabled={useSampleRecommendations().state.selectedRecommendations.length === 0}
    onClick={() => browserHistory.push('/host-recommendations/submit/')}
  >
    Submit applications
  </Button>
);
