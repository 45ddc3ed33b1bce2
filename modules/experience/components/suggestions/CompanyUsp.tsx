/*
 * Shows a partner's logo beside its short text, in which PartnerText puts the partner's gift in
 * bold.
 */
import type { B2BPartner } from 'modules/experience/partners';
import { Image } from 'modules/ui/components/pictures/Image';
import { PartnerText } from './PartnerText';
import styles from './CompanyUsp.module.css';

/**
 * Both the size on the page and the size the logo is asked for in.
 */
const LOGO = { width: 72, height: 72 };

/** What a partner company adds to the experience. */
export const CompanyUsp = ({ partner: { name, logoForWhite, usps } }: { partner: B2BPartner }) => (
  <section className={styles.CompanyUsp}>
    <Image src={logoForWhite} {...LOGO} options={LOGO} alt={`${name} logo`} />
    <p>
      <PartnerText text={usps.shortText} usps={usps} />
    </p>
  </section>
);
