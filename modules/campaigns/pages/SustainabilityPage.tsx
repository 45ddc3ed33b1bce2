/*
 * Draws the sections about sustainability whatever the address, and adds the modal of a single
 * goal when the address names one. Routes and modals are both made from `SUSTAINABILITY_GOALS`, so
 * a goal added there gets its address here by itself.
 */
import { Switch, useLocation } from 'core/navigation/router';
import { Page } from 'modules/page/components/Page';
import { JoinMissionSection, StartTravelingSection } from '../components/sustainability/CallSection';
import { CeoQuoteSection } from '../components/sustainability/CeoQuoteSection';
import { GoalModal } from '../components/sustainability/GoalModal';
import { GoalsSection } from '../components/sustainability/GoalsSection';
import { HostQuotesSection } from '../components/sustainability/HostQuotesSection';
import { SustainabilityHead } from '../components/sustainability/SustainabilityHead';
import { SustainabilityHeader } from '../components/sustainability/SustainabilityHeader';
import { SUSTAINABILITY_GOALS } from '../sustainability/goals';

/**
 * Made once, when the module loads, as the goals never change. The goal `respect-and-protect`
 * answers to `/sustainability/respect-and-protect`, and its fields become the props of the modal.
 */
const goalRoutes = SUSTAINABILITY_GOALS.map((goal) => ({
  path: `/sustainability/${goal.id}`,
  render: () => <GoalModal {...goal} />,
}));

/** What the company does for the places that its guests visit. Each goal has an address of its own. */
export default function SustainabilityPage() {
  const location = useLocation();
  return (
    <Page column="none" lang="en">
      <SustainabilityHead />
      <SustainabilityHeader />
      <GoalsSection />
      <StartTravelingSection />
      <HostQuotesSection />
      <JoinMissionSection />
      <CeoQuoteSection />
      <Switch routes={goalRoutes} location={location} />
    </Page>
  );
}
