/*
 * Shows the faces of an itinerary's hosts apart from the one who is signed in, whom it recognises
 * by account id. A host who leads it alone gets no section.
 */
import type { Itinerary } from 'core/records/itinerary';
import { useAccount } from 'modules/auth/use-account';
import { Avatar } from 'modules/ui/components/pictures/Avatar';
import { Emoji } from 'modules/ui/components/text/Emoji';
import styles from './OtherLocals.module.css';

/** Who else leads the itinerary. */
export function OtherLocals({ hosts }: Pick<Itinerary, 'hosts'>) {
  const { account } = useAccount();
  // While there is no account, the id is undefined and matches nobody, so the full list stays.
  const others = hosts.filter(({ accountId }) => accountId !== account?.id);
  if (others.length === 0) return null;
  return (
    <section>
      <h2>
        You are all in this together! <Emoji label="Raised hands">🙌</Emoji>
      </h2>
      <p>These are your fellow hosts who are offering this experience.</p>
      <div className={styles.Faces}>
        {others.map(({ accountId, photo }) => (
          <Avatar key={accountId} url={photo} size={64} />
        ))}
      </div>
    </section>
  );
}
