/*
 * Shows guests in the app a banner while location or push is missing and the stored pause lets it.
 * The permissions subscription feeds both the state used for asking and the decision to show.
 * Either answer hides the banner at once; a no, or a yes that askForPermissions doesn't count,
 * also starts a pause of PAUSE_AFTER_NO days. A counted yes may lead on to the closest city.
 */
import { useEffect, useState } from 'react';
import { firstValueFrom } from 'rxjs';
import { IncludeOnPlatforms } from 'core/browser/platforms';
import { StorageTimeout } from 'core/browser/storage-timeout';
import { hub } from 'core/hub';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { slugify } from 'core/text/slugify';
import { useAccount } from 'modules/auth/use-account';
import type { PermissionState } from 'modules/device/app-services';
import { closestCity$ } from 'modules/search/closest-cities';
import { Button } from 'modules/ui/components/buttons/Button';
import styles from './ShowNearbyBanner.module.css';

const pause = StorageTimeout.create('homescreen-permissions-banner-request');
const PAUSE_AFTER_NO = 60;

/** Asks for what is missing. Only a location that was allowed while messages already were counts as a yes. */
async function askForPermissions({ location, push }: PermissionState) {
  const { permissionFunctions } = hub.appServices;
  const isAllowed = location.canRequestBackground
    ? await permissionFunctions.requestLocationBackgroundPermission()
    : await permissionFunctions.askForLocationPermissionsAfterDenial();
  // A refused location gives false and messages aren't asked for. An allowed one gives true only
  // if push was there before; otherwise push is started and the result is false, so the pause
  // begins and no search opens.
  if (!isAllowed || push) return isAllowed;
  permissionFunctions.startPush();
  return false;
}

/** Only if it is known by now. */
async function openClosestCity() {
  const closest = await firstValueFrom(closestCity$);
  // firstValueFrom takes the first value that comes, so a city still loading means staying on the
  // page rather than waiting for it.
  if (closest.loading || !closest.city) return;
  const { country, city } = closest.city.location;
  browserHistory.push(`/s/${slugify(country)}/${slugify(city)}/`);
}

interface Props {
  /** Goes on to what there is to do nearby. */
  redirectToSearch?: boolean;
}

/** Offers guests of the app to be told what there is to do around them. */
export const ShowNearbyBanner = IncludeOnPlatforms(['app'])(function ShowNearbyBanner({ redirectToSearch }: Props) {
  const { t } = useTranslation();
  const { account } = useAccount();
  const [permissions, setPermissions] = useState<PermissionState>();
  const [isReady, setIsReady] = useState(false);
  const [isHidden, setIsHidden] = useState(false);
  const isGuest = !!account && !account.is_host;

  useEffect(() => {
    if (!isGuest) return undefined;
    const subscription = hub.appServices.permissions$.subscribe((state) => {
      setPermissions(state);
      // One missing permission is enough: location in use without push still lets the banner show.
      // The pause is checked anew with each state.
      setIsReady(!(state.location.inUse && state.push) && pause.check(false));
    });
    // Runs on unmount and when isGuest changes, so an account that turns out to be a host stops
    // listening.
    return () => subscription.unsubscribe();
  }, [isGuest]);

  if (isHidden || !isGuest || !permissions || !isReady) return null;

  const refuse = () => {
    pause.setTimeoutForDays(PAUSE_AFTER_NO);
    setIsHidden(true);
  };
  const accept = async () => {
    // Hidden before anything is awaited, so the buttons are gone while the system's questions are
    // open, and states that arrive meanwhile can't bring the banner back.
    setIsHidden(true);
    if (!(await askForPermissions(permissions))) pause.setTimeoutForDays(PAUSE_AFTER_NO);
    else if (redirectToSearch) await openClosestCity();
  };
  return (
    <section className={styles.ShowNearbyBanner}>
      <h3 className={styles.Title}>{t('UserEnvironment.LocationBanner.title')}</h3>
      <p className={styles.Explanation}>{t('UserEnvironment.LocationBanner.explanation')}</p>
      <div className={styles.Buttons}>
        <Button size="S" inverted onClick={refuse}>
          {t('UserEnvironment.LocationBanner.no')}
        </Button>
        <Button size="S" onClick={accept}>
          {t('UserEnvironment.LocationBanner.yes')}
        </Button>
      </div>
    </section>
  );
});
