import type { ReactNode } from 'react';
import { NewAnalytics } from 'core/analytics/new-analytics';
import { Link } from 'modules/ui/components/buttons/Link';

interface Props {
  /** Where on the page it stands, for reports. */
  position: 'header' | 'footer' | 'how-it-works';
  className?: string;
  children: ReactNode;
}

/** Leads to the steps that make a host. */
export const BecomeHostCtaLink = ({ position, ...rest }: Props) => (
  <Link
    {...rest}
    to="/become-a-host/steps/"
    onClick={() => NewAnalytics.event({ type: 'click', subject: 'become a host cta', valueString: position })}
  />
);
