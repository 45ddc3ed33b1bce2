/*
 * Fills the shared Promises frame with three fixed ticks and their own icons. It takes no props,
 * so the pages can place it without passing anything on.
 */
import { line } from 'modules/experience/components/sections/fact-icons';
import { Promises } from 'modules/experience/components/sections/UspBlock';
import { CheckmarkIcon } from 'modules/icons/components/CheckmarkIcon';
import { Tick } from 'modules/ui/components/text/Tick';
import styles from './TavendiLiveBanner.module.css';

/**
 * Made at module level so that the component stays the same between renders; made inside the
 * banner it would be a new type each time and React would mount it afresh.
 */
const InviteFriendIcon = line(
  'M9 11a3.5 3.5 0 1 0 0-7a3.5 3.5 0 0 0 0 7zM2.5 20c0-3.6 2.6-6 6.5-6s6.5 2.4 6.5 6M18.5 7v6M15.5 10h6',
);
/**
 * Like the icon above, one path string holding four strokes, each begun by an M.
 */
const SmartphoneSignalIcon = line(
  'M6 3.5h7a1.5 1.5 0 0 1 1.5 1.5v14a1.5 1.5 0 0 1-1.5 1.5h-7a1.5 1.5 0 0 1-1.5-1.5v-14a1.5 1.5 0 0 1 1.5-1.5zM8.5 17.5h2M17.5 8.5a5 5 0 0 1 0 7M20 6a8.5 8.5 0 0 1 0 12',
);

/** What every online experience promises. */
export const TavendiLiveBanner = () => (
  <Promises subTitle="This is tavendi live" title="Online experiences" titleEnd="are always">
    <Tick icon={<InviteFriendIcon className={styles.Icon} />} title="Invite your friends">
      And enjoy with the ones you like
    </Tick>
    <Tick icon={<CheckmarkIcon className={styles.Icon} />} title="Private and personalised">
      So customise your experience and enjoy together with your group
    </Tick>
    <Tick icon={<SmartphoneSignalIcon className={styles.Icon} />} title="Online">
      Our experiences are enjoyed safely from home. With real local hosts around the globe
    </Tick>
  </Promises>
);
