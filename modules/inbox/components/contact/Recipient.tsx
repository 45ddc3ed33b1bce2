import type { ReactNode } from 'react';
import { useParams } from 'core/navigation/router';
import type { Experience } from 'core/records/experience';
import { ExperienceAtAddress } from 'modules/experience/components/page/ExperienceAtAddress';
import { useHost } from 'modules/experience/use-host';
import { Loaded } from 'modules/page/components/Loaded';
import NotFoundPage from 'modules/page/components/NotFoundPage';
import { PageLoading } from 'modules/page/components/PageLoading';

export interface Contact {
  host: { id: string; firstName: string; photo: string; address?: { country: string } };
  /** The experience on whose page the host was found. */
  experience?: Experience;
}

/** Draws a page for the host whom its address names, by an experience or by the host's own page. */
export function Recipient({ children }: { children: (contact: Contact) => ReactNode }) {
  const { pretty_url, hostId } = useParams();
  if (pretty_url) return <OnOwnPage name={pretty_url}>{children}</OnOwnPage>;
  return (
    <ExperienceAtAddress>
      {(experience) => {
        const host = [experience.account, ...experience.hosts].find(({ id }) => id === hostId);
        return host ? children({ host, experience }) : <NotFoundPage />;
      }}
    </ExperienceAtAddress>
  );
}

const OnOwnPage = ({ name, children }: { name: string; children: (contact: Contact) => ReactNode }) => (
  <Loaded from={useHost(name)} skeleton={<PageLoading />} empty={<NotFoundPage />}>
    {(host) => children({ host })}
  </Loaded>
);
