/*
 * Lists the films in a modal and opens a second one above it when the address names a film. Each
 * link carries the film's source and translated title in its navigation state, while the path
 * decides whether the film's modal is mounted. Opening the page is enough to mark the introduction
 * as seen.
 */
import { lazy, Suspense, useEffect } from 'react';
import { storageCache } from 'core/browser/storage-cache';
import { importWithRetry } from 'core/browser/import-with-retry';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useTranslation } from 'core/i18n/use-translation';
import { matchPath } from 'core/navigation/find-route';
import { browserHistory } from 'core/navigation/history';
import { useLocation } from 'core/navigation/router';
import { PlayIcon } from 'modules/icons/components/PlayIcon';
import { PageLoading } from 'modules/page/components/PageLoading';
import { Button } from 'modules/ui/components/buttons/Button';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import { Modal, ModalBody, ModalHeader } from 'modules/ui/components/layers/Modal';
import { AGENDA_ONBOARDING_KEY } from '../agenda-constants';
import { ONBOARDING_VIDEOS } from '../onboarding-videos';
import styles from '../components/onboarding/AgendaOnboarding.module.css';

/**
 * Fetched when a film is first opened, with PageLoading shown until then. It has to be created
 * outside the component, as a new lazy component in each render would be mounted afresh.
 */
const VideoModal = lazy(() => importWithRetry(() => import('../components/onboarding/AgendaOnboardingVideoModal')));

/**
 * Both the links and the check of the address start from this, so a film's link and its match
 * can't drift apart.
 */
const BASE = '/host-agenda/onboarding/';
const close = () => browserHistory.returnTo('/host-agenda/');

/** Explains the agenda in four short films. Whoever has been here isn't sent here again. */
export default function AgendaOnboardingPage() {
  const { t, rich } = useTranslation();
  const isMobile = useIsMobile();
  const { pathname } = useLocation();
  // Stored on arrival rather than on closing, so that leaving in any other way counts too.
  // AgendaMonthPage looks for null, which makes false as good a mark as any.
  useEffect(() => storageCache.set(AGENDA_ONBOARDING_KEY, false), []);
  // Passed to the translation as an element, so that each language can put the styled word where
  // its sentence needs it.
  const agenda = <span className={styles.Agenda}>{t('HostAgenda.Onboarding.agenda')}</span>;
  // The film's modal stands beside the list's and not in its place, so the list stays mounted
  // while a film is open.
  return (
    <>
      <Modal show fullscreen={isMobile} portalId="agenda-onboarding" onClose={close}>
        <ModalHeader className={styles.Header}>
          <h1>{rich('HostAgenda.Onboarding.howItWorks', { agenda })}</h1>
        </ModalHeader>
        <ModalBody className={styles.Body}>
          <p>{t('HostAgenda.Onboarding.OtherTitle')}</p>
          {ONBOARDING_VIDEOS.map(({ path, title, source }) => (
            <LinkButton
              key={path}
              to={`${BASE}${path}/`}
              state={{ video_source: source, title: t(title), modal: true }}
              replace
              invertedBorder
              className={styles.Film}
            >
              <PlayIcon width={24} height={24} className={styles.Play} />
              {t(title)}
            </LinkButton>
          ))}
          <Button gradient fullWidth onClick={close}>
            {t('HostAgenda.Onboarding.gotIt')}
          </Button>
        </ModalBody>
      </Modal>
      {ONBOARDING_VIDEOS.some(({ path }) => matchPath(pathname, BASE + path)) && (
        <Suspense fallback={<PageLoading />}>
          <VideoModal />
        </Suspense>
      )}
    </>
  );
}
