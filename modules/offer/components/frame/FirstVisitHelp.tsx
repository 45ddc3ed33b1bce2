import { useState } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { storageCache } from 'core/browser/storage-cache';
import { useTranslation } from 'core/i18n/use-translation';
import { BriefIcon } from 'modules/icons/components/BriefIcon';
import { CalculatorIcon } from 'modules/icons/components/CalculatorIcon';
import { PencilIcon } from 'modules/icons/components/PencilIcon';
import { OfferHelpModal } from './OfferHelp';

const SEEN = 'PO-HelpModal';

/** Greets a host who makes the first offer on this device. */
export function FirstVisitHelp() {
  const { t, rich } = useTranslation();
  const [isShown, setIsShown] = useState(() => storageCache.get(SEEN) === null);

  function close() {
    storageCache.set(SEEN, true);
    Analytics.track('Personalized offer help modal', 'Click', 'Close');
    setIsShown(false);
  }

  return (
    <OfferHelpModal
      show={isShown}
      onClose={close}
      title={rich('PersonalizedOfferForm.HelpModal.title', { br: <br /> })}
      advice={[
        {
          icon: <BriefIcon />,
          title: t('PersonalizedOfferForm.HelpModal.subTitle1'),
          text: t('PersonalizedOfferForm.HelpModal.text1'),
        },
        {
          icon: <PencilIcon />,
          title: t('PersonalizedOfferForm.HelpModal.subTitle2'),
          text: t('PersonalizedOfferForm.HelpModal.text2'),
        },
        {
          icon: <CalculatorIcon />,
          title: t('PersonalizedOfferForm.HelpModal.subTitle3'),
          text: t('PersonalizedOfferForm.HelpModal.text3'),
        },
      ]}
    />
  );
}
