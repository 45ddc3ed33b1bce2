import type { ComponentProps } from 'react';
import { useFocusedExperience } from 'modules/discovery/use-focused-experience';
import { TopResults } from './TopResults';
import { TopSkeleton } from './TopSkeleton';

/** The top things to do, with the one first that the address names. */
export default function FocusedTopResults(props: ComponentProps<typeof TopResults>) {
  const { focusedExperience, isLoading } = useFocusedExperience();
  return isLoading ? <TopSkeleton /> : <TopResults {...props} focusedResult={focusedExperience} />;
}
