import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { getPartnerCompany } from 'core/api/partners';
import { useTranslation } from 'core/i18n/use-translation';
import type { PartnerCompany } from 'core/records/partner';
import { settings } from 'core/settings';
import { LogoWordmark } from 'modules/icons/components/LogoWordmark';
import { LoginSignUp } from 'modules/auth/components/LoginSignUp';
import { LoadingDots } from 'modules/ui/components/layout/LoadingDots';
import { pictureUrl } from 'modules/ui/components/pictures/cloudinary-url';
import { Image } from 'modules/ui/components/pictures/Image';
import styles from './CompanyLogin.module.css';

interface Props {
  /** The partner's key: it names the partner to the backend, with every log-in too. */
  companyName: string;
  onLoginAsGuest: () => void;
  /** When nothing can be learnt about the partner. The panel stands all the same, without a logo. */
  onUnknownCompany?: () => void;
  logoWidth?: number;
  subTitle?: ReactNode;
  /** Beside the form, where there is room for it. */
  photo?: string;
  /** Stands on the photo. */
  imageCaption?: ReactNode;
}

const TABLET = `${settings.pictures}website/cobranding/tablet.jpg`;
const ofWidth = (photo: string, width: number) => pictureUrl(photo, { width, crop: 'scale' });

/** The partner as the backend knows it: undefined until it has answered, without a logo when it can't. */
function usePartnerCompany(key: string, onUnknown?: () => void) {
  const [answer, setAnswer] = useState<{ key: string; company: PartnerCompany }>();
  const tellUnknown = useEffectEvent(() => onUnknown?.());
  useEffect(() => {
    let isWanted = true;
    getPartnerCompany(key).then(
      (company) => isWanted && setAnswer({ key, company }),
      () => {
        if (!isWanted) return;
        setAnswer({ key, company: {} });
        tellUnknown();
      },
    );
    return () => {
      isWanted = false;
    };
  }, [key]);
  return answer?.key === key ? answer.company : undefined;
}

/** Where a partner's people log in, sign up or go on as guests. It covers the window, or fills a phone's width. */
export function CompanyLogin({
  companyName,
  onLoginAsGuest,
  onUnknownCompany,
  logoWidth = 100,
  subTitle,
  photo = TABLET,
  imageCaption,
}: Props) {
  const { t } = useTranslation();
  const company = usePartnerCompany(companyName, onUnknownCompany);
  if (!company) return <LoadingDots className={styles.Loading} />;
  return (
    <div className={styles.CompanyLogin}>
      <div className={styles.FormContainer}>
        <h1 className={styles.LogoContainer}>
          {company.logoUrl && (
            <Image
              src={company.logoUrl}
              alt={companyName}
              width={logoWidth}
              options={{ width: logoWidth }}
              className={styles.Logo}
            />
          )}
          <i className={styles.Pipe} aria-hidden>
            |
          </i>
          <span className={styles.PoweredBy}>{t('Partners.Login.inPartnershipWith')}</span>
          <LogoWordmark width={100} height={16} aria-label="Tavendi" className={styles.Wordmark} />
        </h1>
        {subTitle}
        <LoginSignUp companyName={companyName} onLoginAsGuest={onLoginAsGuest} />
      </div>
      <div className={styles.ImageContainer}>
        <picture>
          <source media="(min-width: 1550px)" srcSet={ofWidth(photo, 2000)} />
          <source media="(min-width: 1200px)" srcSet={ofWidth(photo, 1600)} />
          {/* Lazy: a phone, which doesn't show it, never fetches it. */}
          <img alt="" loading="lazy" src={ofWidth(photo, 1200)} className={styles.Photo} />
        </picture>
        {imageCaption && <div className={styles.Caption}>{imageCaption}</div>}
      </div>
    </div>
  );
}
