/*
 * Greets the host over a photo, with the date and the status button on a sheet below. The header
 * settles the picture from the screen width and the account's country, while GreetingClock keeps
 * the time in its own state, so its ticks redraw the words and not the photo.
 */
import { useEffect, useState } from 'react';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useAccount } from 'modules/auth/use-account';
import { Image } from 'modules/ui/components/pictures/Image';
import { getGreeting, getGreetingDate } from '../greeting';
import { getGreetingPhoto } from '../greeting-photo';
import styles from './HostGreetingHeader.module.css';
import { HostStatusButton } from './HostStatusButton';

/** Welcomes a host to the day: where the host lives, what hour it is, and whether guests can book. */
export function HostGreetingHeader({ firstName }: { firstName: string }) {
  const { account } = useAccount();
  const isMobile = useIsMobile();
  const isSmall = useIsMobile(500);
  // Three sizes: 500 by 220 on the smallest screens, 768 by 220 on other phones, 1600 by 320
  // beyond. The same numbers go to the element and to the crop, so the two keep one shape.
  const size = isMobile ? { width: isSmall ? 500 : 768, height: 220 } : { width: 1600, height: 320 };
  return (
    <header>
      <Image
        animate
        {...size}
        className={styles.Photo}
        src={getGreetingPhoto(isSmall, account?.countryCode)}
        options={{ ...size, crop: 'fill', gravity: 'faces', dpr: '2.0' }}
      />
      <div className={styles.Sheet}>
        <GreetingClock firstName={firstName} isMobile={isMobile} />
        <HostStatusButton />
      </div>
    </header>
  );
}

function GreetingClock({ firstName, isMobile }: { firstName: string; isMobile: boolean }) {
  const [now, setNow] = useState(() => new Date());
  useEffect(() => {
    // A page left open moves on to the next greeting or date within about two seconds. The cleanup
    // stops the timer when the header goes.
    const timer = setInterval(() => setNow(new Date()), 2000);
    return () => clearInterval(timer);
  }, []);
  const [words, name] = getGreeting(now, firstName);
  return (
    <>
      <p className={styles.Date}>{getGreetingDate(now)}</p>
      <h1 className={styles.Greeting}>
        {words} {isMobile && <br />}
        {name}
      </h1>
    </>
  );
}
