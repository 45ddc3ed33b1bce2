import { useTranslation } from 'core/i18n/use-translation';
import { StatusCode } from 'modules/page/components/Head';
import { MessagePage } from 'modules/page/components/MessagePage';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';

/** For an event that has been removed or moved meanwhile, as in another window. */
export function EventGone() {
  const { t } = useTranslation();
  return (
    <>
      <StatusCode code="404" />
      <MessagePage
        title={t('HostAgenda.EventForm.gone')}
        actions={<LinkButton to="/host-agenda/">{t('HostAgenda.Title.myAgenda')}</LinkButton>}
      />
    </>
  );
}
