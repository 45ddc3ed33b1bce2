/*
 * Lists the cards written to the account in use and keeps the list current. The hook finds the
 * person in the staff list, follows their cards and keeps what arrives as a load entry, which goes
 * to Loaded along with a way to retry. An account has to be there before the wall is rendered, as
 * its id is read at once.
 */
import { useEffect, useState } from 'react';
import { LOADING_STATUS } from 'core/constants/loading-status';
import type { LoadEntry } from 'core/store/load-entry';
import { useAccount } from 'modules/auth/use-account';
import { followCards, type ChristmasCard } from 'modules/campaigns/christmas/cards';
import { findRecipient } from 'modules/campaigns/christmas/recipients';
import { Loaded } from 'modules/page/components/Loaded';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { Paragraph } from 'modules/ui/components/text/Paragraph';
import { CardItem } from './CardItem';
import styles from './CardWall.module.css';

const LOADING: LoadEntry<ChristmasCard[]> = { status: LOADING_STATUS.LOADING, data: [] };
const NOTHING: LoadEntry<ChristmasCard[]> = { status: LOADING_STATUS.LOADED, data: [] };

/** The cards to an account, as they come in. Who isn't at the office has none. */
function useCards(accountId: string) {
  // Cards are followed by the main id in the staff list, so somebody who uses their alternative
  // account gets the same ones.
  const recipient = findRecipient(accountId)?.id;
  const [cards, setCards] = useState(LOADING);
  // Exists for the effect below: the recipient stays the same on a retry, and a new number is what
  // makes it follow again.
  const [attempt, setAttempt] = useState(0);
  useEffect(() => {
    if (!recipient) return undefined;
    // React takes the returned value as the cleanup, to be run before following anew and on
    // unmount. A refusal changes the status alone and keeps the cards that have come in.
    return followCards(
      recipient,
      (data) => setCards({ status: LOADING_STATUS.LOADED, data }),
      () => setCards(({ data }) => ({ status: LOADING_STATUS.FAILED, data })),
    );
  }, [recipient, attempt]);
  const retry = () => {
    setCards(LOADING);
    setAttempt(attempt + 1);
  };
  // Without a recipient the effect does nothing and the state would stay at LOADING for good, so
  // an empty list that counts as loaded takes its place.
  return { ...(recipient ? cards : NOTHING), retry };
}

/** What colleagues have written to the person who looks. */
export function CardWall() {
  const { account } = useAccount();
  return (
    <PageContainer component="section">
      <h2 className={styles.Title}>Your messages</h2>
      <Paragraph className={styles.Paragraph}>
        Read the appreciation cards that your friends and colleagues have written for you. Enjoy!
      </Paragraph>
      <Loaded from={useCards(account!.id)} empty={<p>There are no cards yet. They appear here as soon as they are written.</p>}>
        {(cards) => (
          <ul className={styles.List}>
            {cards.map(({ from, content }, i) => (
              <CardItem key={`${from}-${i}`} id={from} message={content} />
            ))}
          </ul>
        )}
      </Loaded>
    </PageContainer>
  );
}
