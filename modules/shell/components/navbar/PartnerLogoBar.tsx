import { LogoWordmark } from 'modules/icons/components/LogoWordmark';
import { Link } from 'modules/ui/components/buttons/Link';
import { Image } from 'modules/ui/components/pictures/Image';
import type { NavbarCobranding } from './cobranding';
import styles from './PartnerLogoBar.module.css';

/** A partner's logo in front of our name. */
const PartnerLogoBar = ({ companyName, companyLogo, imageOptions = { height: 32 } }: NavbarCobranding) => (
  <div className={styles.PartnerLogoBar}>
    <Image src={companyLogo} alt={`${companyName} logo`} height={imageOptions.height} options={imageOptions} />
    <i className={styles.Separator}>|</i>
    <span className={styles.Text}>In partnership with</span>
    <Link to="/host/home/" aria-label="Tavendi" className={styles.Wordmark}>
      <LogoWordmark width={100} height={16} />
    </Link>
  </div>
);
export default PartnerLogoBar;
