import { BrandHeader } from 'modules/page/components/BrandHeader';
import { useAccount } from '../use-account';

/** Above a page that may ask for a log-in: leads home as soon as there is something to read. */
export function WayHome() {
  const { loading, hasFailed } = useAccount();
  return (!loading || hasFailed) && <BrandHeader />;
}
