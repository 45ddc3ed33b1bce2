/*
 * Resolves which experience to share from the address and shows it in a share dialog. The dialog
 * is also told which page lies beneath it. Without data, the load status decides between an empty
 * render, a retry message and a not-found message.
 */
import { LOADING_STATUS } from 'core/constants/loading-status';
import { browserHistory } from 'core/navigation/history';
import { useParams } from 'core/navigation/router';
import { LoadFailed } from 'modules/page/components/Loaded';
import NotFoundPage from 'modules/page/components/NotFoundPage';
import { Title } from 'modules/page/components/Title';
import { Modal, ModalBody } from 'modules/ui/components/layers/Modal';
import { ShareModal } from '../components/sharing/ShareModal';
import { experiencePath, extractShortId } from '../route-id';
import { useExperienceById } from '../use-experience-by-id';

const TITLE = 'Share experience';

/** Shares the experience of the page, or another one that is shown on it. */
export default function ExperienceSharePage() {
  const { id = '', otherId } = useParams();
  // `otherId` wins when the address has one, and `id` stays the page beneath. Of
  // "rome-tour-0a1b2c3d" only "0a1b2c3d" is looked up.
  const { status, data, retry } = useExperienceById(extractShortId(otherId ?? id));
  const page = experiencePath({ pretty_url: id });
  const hasFailed = status === LOADING_STATUS.FAILED;
  // Data goes before the status, so an experience in hand is shared whatever the status says.
  if (data) {
    return (
      <>
        <Title>{TITLE}</Title>
        <ShareModal experience={data} page={page} />
      </>
    );
  }
  if (!hasFailed && status !== LOADING_STATUS.NOT_FOUND) return null;
  return (
    <Modal show aria-label={TITLE} onClose={() => browserHistory.goBack(page)}>
      <ModalBody>{hasFailed ? <LoadFailed isMain retry={retry} /> : <NotFoundPage />}</ModalBody>
    </Modal>
  );
}
