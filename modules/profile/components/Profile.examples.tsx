/*
 * Shows parts of the host's profile on their own, each case an element under its name, with fixed
 * props in place of a real account.
 */
import { useState } from 'react';
import type { Examples } from 'modules/ui/examples';
import { AddOwnOption } from './choices/AddOwnOption';
import { ProfileSavedMessage } from './frame/ProfileSavedMessage';
import { WarningMessage } from './frame/WarningMessage';
import { HostingHoursTimeInput } from './hours/HostingHoursTimeInput';
import { ProfileProgressBar } from './ProfileProgressBar';

/**
 * The time input shows the value it is given, so it needs a component that holds the state;
 * otherwise a picked time would not appear. It starts right at its minimum, 9:30.
 */
function Time() {
  const [time, setTime] = useState('9:30');
  return <HostingHoursTimeInput aria-label="End" title="Set end time" min="9:30" value={time} onSelect={setTime} />;
}

export default {
  title: 'Host’s profile',
  cases: {
    'ProfileProgressBar, nothing yet': <ProfileProgressBar nrOfSteps={7} stepsCompleted={0} />,
    'ProfileProgressBar on the home': <ProfileProgressBar isOnHome nrOfSteps={7} stepsCompleted={5} />,
    ProfileSavedMessage: <ProfileSavedMessage />,
    WarningMessage: <WarningMessage text="Please select at least one transportation mode to continue." />,
    AddOwnOption: <AddOwnOption text="Add other mode" placeholder="(i.e. segway)" onAdd={() => {}} />,
    HostingHoursTimeInput: <Time />,
  },
} satisfies Examples;
