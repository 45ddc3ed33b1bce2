/*
 * Plays the film named in the navigation state, in a modal that offers it in several formats.
 * Without a source it redirects to the list. Closing replaces the history entry, so going back
 * from the list doesn't open the film again.
 */
import { browserHistory } from 'core/navigation/history';
import { Redirect } from 'core/navigation/redirect';
import { useLocation } from 'core/navigation/router';
import { Modal, ModalBody } from 'modules/ui/components/layers/Modal';
import { createCloudinaryUrl } from 'modules/ui/components/pictures/cloudinary-url';
import { VideoPlayer } from 'modules/ui/components/video/VideoPlayer';
import styles from './AgendaOnboarding.module.css';

const LIST = '/host-agenda/onboarding/';
/**
 * Goes along on both ways to the list, so that it is reached with the same state by redirect and
 * by closing.
 */
const OVER_THE_AGENDA = { modal: true };
/**
 * The browser takes the first source that it can play, so the order is one of preference.
 */
const FORMATS = ['mp4', 'ogg', 'webm'] as const;

/** A film of the introduction. Without one, as after a link to it, the list shows. */
export default function AgendaOnboardingVideoModal() {
  const source = useLocation().state?.video_source;
  if (!source) return <Redirect to={LIST} state={OVER_THE_AGENDA} />;
  return (
    <Modal show aria-label="Video" className={styles.VideoModal} onClose={() => browserHistory.replace(LIST, OVER_THE_AGENDA)}>
      <ModalBody className={styles.VideoBody}>
        <VideoPlayer videoName="onboarding_step" controls autoplay className={styles.Player} videoClassName={styles.Video}>
          {FORMATS.map((format) => (
            <source key={format} src={createCloudinaryUrl(source, { fetch_format: format })} type={`video/${format}`} />
          ))}
        </VideoPlayer>
      </ModalBody>
    </Modal>
  );
}
