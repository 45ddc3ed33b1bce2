import clsx from 'clsx';
import type { ComponentProps } from 'react';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useTranslation } from 'core/i18n/use-translation';
import { withLanguagePrefix } from 'core/navigation/paths';
import { useLocation } from 'core/navigation/router';
import type { Experience } from 'core/records/experience';
import { useFluxStore } from 'core/store/bindings';
import type { Flux } from 'core/store/flux';
import { findFilter } from 'modules/search/search-filters';
import { Link } from 'modules/ui/components/buttons/Link';
import { platformTests } from 'platform/device';
import styles from './ExperienceLink.module.css';

interface Props extends Omit<ComponentProps<typeof Link>, 'to' | 'state' | 'aria-hidden'> {
  experience: Experience;
  /** The host with whom the experience opens. */
  forceHost?: string;
  preferredLanguage?: string;
  ariaHidden?: boolean;
  /** Leaves the link out of the keyboard's way, where another one leads to the same page. */
  noFocus?: boolean;
}

/** The party and the day that are being searched for. */
function searchedFor(flux: Flux) {
  const filters = flux.store('FiltersStore');
  const query = new URLSearchParams({ adults: String(filters.getAdults()), children: String(filters.getChildren()) });
  const day = findFilter(filters.getFilters().activeFilters, 'date.from')?.value;
  if (day) query.set('date', String(day));
  return query.toString();
}

/** Leads to an experience and takes along what the guest has chosen. Wide browsers open it beside the list. */
export function ExperienceLink(props: Props) {
  const { experience, forceHost, preferredLanguage, ariaHidden, noFocus, className, ...rest } = props;
  const { language, t } = useTranslation();
  const { pathname, search } = useLocation();
  const isBesideList = !useIsMobile() && platformTests.isWebBuild();
  const query = new URLSearchParams(useFluxStore(['FiltersStore'], searchedFor));
  if (isBesideList) query.set('backUrl', pathname + search);
  if (forceHost) query.set('hostId', forceHost);
  if (preferredLanguage && preferredLanguage !== language) query.set('preferredLanguage', preferredLanguage);
  return (
    <Link
      tabIndex={noFocus ? -1 : 0}
      target={isBesideList ? '_blank' : undefined}
      aria-description={isBesideList ? t('Common.Labels.newTab') : undefined}
      {...rest}
      aria-hidden={ariaHidden}
      className={clsx(styles.ExperienceLink, className)}
      to={withLanguagePrefix(`/experience/${experience.pretty_url}/?${query}`, language)}
      state={{ experience }}
    />
  );
}
