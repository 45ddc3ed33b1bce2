/*
 * Draws a short text and a button that opens '/manage/profile/' through openExternalPage instead
 * of the app's own links. UrlHelper makes the address from the path at the moment of the click.
 * The result of the call is dropped with void, so nothing here waits for it or reacts to it.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { UrlHelper, openExternalPage } from 'core/navigation/external-pages';
import { Button } from 'modules/ui/components/buttons/Button';
import { Paragraph } from 'modules/ui/components/text/Paragraph';
import styles from './OldProfileFormSection.module.css';

/** The way to the website's own form, which still has what hasn't found its place here. */
export function OldProfileFormSection() {
  const { t } = useTranslation();
  return (
    <section className={styles.OldProfileFormSection}>
      <div>
        <h2 className={styles.Title}>{t('HostProfile.Overview.oldTitle')}</h2>
        <Paragraph>
          {t('HostProfile.Overview.oldText')}
          <br />
          {t('HostProfile.Overview.oldQuestion')}
        </Paragraph>
      </div>
      <Button type="button" size="S" invertedBorder onClick={() => void openExternalPage(UrlHelper.url('/manage/profile/'))}>
        {t('HostProfile.Overview.oldLink')}
      </Button>
    </section>
  );
}
