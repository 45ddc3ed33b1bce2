import type { ComponentProps } from 'react';
import { ItineraryFacts } from './ItineraryFacts';
import styles from './NutshellDetails.module.css';

export const NutshellDetails = (facts: ComponentProps<typeof ItineraryFacts>) => (
  <section className={styles.Nutshell}>
    <h2 className={styles.Heading}>In a nutshell</h2>
    <ItineraryFacts {...facts} />
  </section>
);
