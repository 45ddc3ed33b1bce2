/*
 * Renders a carousel of links to kinds of tours from a fixed table. Each row of the table pairs a
 * text key with a site path and the name of a picture; the component translates the first and puts
 * the pictures folder in front of the last. Texts are kept as keys because the table is built when
 * the module loads, before any language is asked for through the hook.
 */
import { useTranslation } from 'core/i18n/use-translation';
import type { TextKey } from 'core/i18n/translator';
import { settings } from 'core/settings';
import { Section } from 'modules/ui/components/layout/Section';
import { Carousel } from 'modules/ui/components/pictures/Carousel';
import { PictureLink } from '../PictureLink';
import styles from './HomepageCategories.module.css';

const category = (text: TextKey, link: string, picture: string) => ({ text, link, picture });

/**
 * The order here is the order on the page. Each link also serves as the React key, so no two rows
 * may share one.
 */
const HOMEPAGE_CATEGORIES = [
  category('Experience.SubcategoryOrTag.food-tours', '/experiences/tours/food-tours/', 'Food_tours'),
  category('Experience.SubcategoryOrTag.walking-tour', '/experiences/tours/walking/', 'walking_tours'),
  category('Experience.SubcategoryOrTag.day-tours', '/experiences/tours/day-trips/', 'Day_trips'),
  category('Experience.SubcategoryOrTag.family-friendly', '/experiences/family-friendly/', 'Family_friendly'),
  category('Experience.SubcategoryOrTag.night-tour', '/experiences/tours/night-tours/', 'Night_tours'),
  category('Experience.SubcategoryOrTag.bike-tour', '/experiences/tours/bike/', 'Bike_tours'),
];

/** Kinds of tours, wherever they are. */
export function HomepageCategories() {
  const { t, rich } = useTranslation();
  // The subtitle is one translated sentence with two named gaps, and this fills each gap with a
  // translated phrase in bold, so that translators can place the phrases where their grammar wants
  // them.
  const highlighted = (key: TextKey) => <b className={styles.Highlighted}>{t(key)}</b>;
  return (
    <Section
      title={t('Homepage.Categories.title')}
      subtitle={rich('Homepage.Categories.subTitle', {
        privatePersonalized: highlighted('Homepage.Categories.privatePersonalized'),
        localOfChoice: highlighted('Homepage.Categories.localOfChoice'),
      })}
    >
      <Carousel className={styles.Cards}>
        {HOMEPAGE_CATEGORIES.map(({ text, link, picture }) => (
          <PictureLink
            key={link}
            to={link}
            text={t(text)}
            image={`${settings.pictures}website/homepage-categories/${picture}`}
            width={187}
            height={120}
          />
        ))}
      </Carousel>
    </Section>
  );
}
