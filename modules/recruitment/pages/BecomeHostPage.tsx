/*
 * Composes the page that wins locals for hosting, from the header and text blocks down to the
 * questions. The one piece of state tells whether the header's button is in view: the header
 * reports it, and on mobile a bar at the foot offers the same link while the button is out of
 * sight. The bar and the header's button are thus not meant to show together. Pictures between the
 * blocks are loaded lazily in one of two shapes.
 */
import { useState } from 'react';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useTranslation } from 'core/i18n/use-translation';
import { hostSettings } from 'core/settings/hosts';
import { CheckmarkIcon } from 'modules/icons/components/CheckmarkIcon';
import { GlobeIcon } from 'modules/icons/components/GlobeIcon';
import { HeartIcon } from 'modules/icons/components/HeartIcon';
import { LogoMark } from 'modules/icons/components/LogoMark';
import { Head } from 'modules/page/components/Head';
import { Page } from 'modules/page/components/Page';
import { buttonClass } from 'modules/ui/components/buttons/button-variants';
import { FootBar } from 'modules/ui/components/layout/FootBar';
import { PushDown } from 'modules/ui/components/layout/PushDown';
import { Section } from 'modules/ui/components/layout/Section';
import { AspectRatio } from 'modules/ui/components/pictures/AspectRatio';
import { Image } from 'modules/ui/components/pictures/Image';
import { useBreakpoint } from 'modules/ui/responsive';
import { BecomeHostCtaLink } from '../components/BecomeHostCtaLink';
import { BecomeHostHeader } from '../components/BecomeHostHeader';
import { HostStoriesCarousel } from '../components/HostStoriesCarousel';
import { HowItWorks } from '../components/HowItWorks';
import { Questions } from '../components/Questions';
import { TextBlock } from '../components/TextBlock';
import styles from './BecomeHostPage.module.css';

/**
 * Taken from the settings when the module loads; both are sources for the bands between the text
 * blocks.
 */
const { city, offer } = hostSettings.recruitment;

/** Wins locals for hosting. */
export default function BecomeHostPage() {
  const { t } = useTranslation();
  const isMobile = useIsMobile();
  // Starts as true so that the foot bar doesn't flash up before the header has reported. The
  // setter is handed over as it is, because React keeps its identity and the header's effect then
  // runs only when the visibility changes. An inline function in its place would make that effect
  // run after each render of this page.
  const [isButtonVisible, setIsButtonVisible] = useState(true);
  // One element can stand in several places because React elements are immutable descriptions, so
  // the three offers share it.
  const tick = <CheckmarkIcon width={16} height={14} />;
  return (
    <Page column="none" className={styles.BecomeHost} title={t('Navbar.Buttons.becomeAHost')}>
      <Head>
        <meta name="description" content={t('Common.meta.description', { x: 2000, y: 88 })} />
      </Head>
      <BecomeHostHeader onVisible={setIsButtonVisible} />
      <TextBlock title={t('BecomeHostPage.ExplainBlock.title')} parts={[{ content: t('BecomeHostPage.ExplainBlock.textOne') }]} />
      <Picture src={city} />
      <TextBlock
        title={t('BecomeHostPage.BenefitBlock.title')}
        parts={[
          {
            icon: <LogoMark color="currentColor" width={56} height={48} />,
            title: t('BecomeHostPage.BenefitBlock.titleOne'),
            content: t('BecomeHostPage.BenefitBlock.textOne'),
          },
          {
            icon: <GlobeIcon width={40} height={40} />,
            title: t('BecomeHostPage.BenefitBlock.titleTwo'),
            content: t('BecomeHostPage.BenefitBlock.textTwo'),
          },
          {
            icon: <HeartIcon width={40} height={40} fill="none" stroke="currentColor" overflow="visible" />,
            title: t('BecomeHostPage.BenefitBlock.titleThree'),
            content: t('BecomeHostPage.BenefitBlock.textThree'),
          },
        ]}
      />
      <Picture src={offer} />
      <TextBlock
        title={t('BecomeHostPage.OptionBlock.title')}
        parts={(['One', 'Two', 'Three'] as const).map((part) => ({
          title: t(`BecomeHostPage.OptionBlock.title${part}`),
          content: t(`BecomeHostPage.OptionBlock.text${part}`),
        }))}
      />
      <HowItWorks />
      <Section title={t('BecomeHostPage.LocalBlock.meetOurLocals')}>
        <HostStoriesCarousel />
      </Section>
      <TextBlock
        title={t('become.offers.title')}
        parts={[
          {
            icon: tick,
            title: t('BecomeHostPage.OurOfferBlock.titleOne'),
            content: t('BecomeHostPage.OurOfferBlock.textOne'),
          },
          {
            icon: tick,
            title: t('BecomeHostPage.OurOfferBlock.titleTwo'),
            content: t('BecomeHostPage.OurOfferBlock.textTwo'),
          },
          {
            icon: tick,
            title: t('BecomeHostPage.OurOfferBlock.titleThree'),
            content: t('BecomeHostPage.OurOfferBlock.textThree'),
          },
        ]}
      />
      <Questions />
      <PushDown />
      {isMobile && !isButtonVisible && (
        <FootBar className={styles.Footer}>
          <p>{t('BecomeHostPage.MobileFooter.doWhatYouLove')}</p>
          <BecomeHostCtaLink position="footer" className={buttonClass({ size: 'S' })}>
            {t('BecomeHostPage.Common.getStarted')}
          </BecomeHostCtaLink>
        </FootBar>
      )}
    </Page>
  );
}

/** A band between two blocks. */
function Picture({ src }: { src: string }) {
  // The medium breakpoint and those above it get the flat band, any other the taller one.
  const isWide = ['md', 'lg', 'xl'].includes(useBreakpoint());
  // Each size has to match the ratio of the box below: 1600 / 320 is 5:1 and 800 / 400 is 2:1. If
  // only one of the two is changed, the picture no longer has the shape of its frame. The size is
  // also spread into the options, so the crop is requested with the same numbers.
  const size = isWide ? { width: 1600, height: 320 } : { width: 800, height: 400 };
  return (
    <AspectRatio aspectRatio={isWide ? '5:1' : '2:1'}>
      {(fill) => (
        <Image
          animate
          {...size}
          loading="lazy"
          className={fill}
          src={src}
          options={{ ...size, crop: 'fill', quality: '80', fetch_format: 'jpg' }}
        />
      )}
    </AspectRatio>
  );
}
