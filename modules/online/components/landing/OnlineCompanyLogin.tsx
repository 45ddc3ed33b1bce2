import type { ComponentProps } from 'react';
import { browserHistory } from 'core/navigation/history';
import { withoutQueryValue } from 'core/navigation/paths';
import { settings } from 'core/settings';
import { pageSettings } from 'core/settings/pages';
import { CompanyLogin } from 'modules/campaigns/components/partners/CompanyLogin';
import styles from './OnlineCompanyLogin.module.css';

type Layout = Pick<ComponentProps<typeof CompanyLogin>, 'logoWidth' | 'subTitle' | 'photo' | 'imageCaption'>;

/** What the entry of a partner shows beside the usual. */
const COMPANY_LOGIN_LAYOUTS: Readonly<Record<string, Layout>> = {
  avelor: {
    photo: `${settings.pictures}website/avelor/background.jpg`,
    subTitle: (
      <h2 className={styles.SubTitle}>
        <em>Connect</em> with your friends, family and colleagues online
      </h2>
    ),
    imageCaption: (
      <>
        <img src={`${settings.pictures}w_180/b2b/avelor/logo-in-bar.png`} width={180} alt="AVELOR and Tavendi" />
        <p>AVELOR and Tavendi hope that we can all travel again soon, so that local guides can share their stories with you.</p>
      </>
    ),
  },
  [pageSettings.onlinePartner]: { logoWidth: 150 },
};

interface Props {
  companyName: string;
  onLoginAsGuest: () => void;
}

/** Of a company that isn't a partner, people go on as everybody else does. */
const leave = () => browserHistory.replace(`/online/${withoutQueryValue(browserHistory.location.search, 'company')}`);

/** Where the people of a partner company come in. */
export default function OnlineCompanyLogin(props: Props) {
  return (
    <div className={styles.CompanyLogin}>
      <CompanyLogin {...props} {...COMPANY_LOGIN_LAYOUTS[props.companyName]} onUnknownCompany={leave} />
    </div>
  );
}
