import { useTranslation } from 'core/i18n/use-translation';
import { useLocation } from 'core/navigation/router';
import { browserHistory } from 'core/navigation/history';
import { withCurrentLanguagePrefix } from 'core/navigation/localized-path';
import type { ModalLocationState } from 'core/navigation/location-state';
import { MessagePage } from 'modules/page/components/MessagePage';
import { Button } from 'modules/ui/components/buttons/Button';

/** In place of a page that belongs to somebody. Logging in leads back to it. */
export function LoginRequired({ title = 'Login to view this content' }: { title?: string }) {
  const { t } = useTranslation();
  const { pathname, search } = useLocation();
  const open = (path: string) => () => {
    const state: ModalLocationState = { modal: true, returnPath: pathname, returnQuery: search };
    browserHistory.push(withCurrentLanguagePrefix(path), state);
  };
  const ways = (
    <>
      <Button onClick={open('/login/')}>{t('Forms.Buttons.Login')}</Button>
      <Button invertedBorder onClick={open('/signup/')}>
        {t('Forms.Buttons.signUp')}
      </Button>
    </>
  );
  return <MessagePage title={title} actions={ways} />;
}
