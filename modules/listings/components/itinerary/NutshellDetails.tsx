/*
 * Puts a heading above the itinerary's facts; className goes to the section, and the remaining
 * props pass on to ItineraryFacts unchanged.
 */
import clsx from 'clsx';
import type { ComponentProps } from 'react';
import { ItineraryFacts } from './ItineraryFacts';
import styles from './NutshellDetails.module.css';

export const NutshellDetails = ({ className, ...facts }: ComponentProps<typeof ItineraryFacts> & { className?: string }) => (
  <section className={clsx(styles.Nutshell, className)}>
    <h2>In a nutshell</h2>
    <ItineraryFacts {...facts} />
  </section>
);
