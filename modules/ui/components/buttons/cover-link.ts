import styles from './CoverLink.module.css';

/** The class of a link in a card that leads where its title does: the whole card can be pressed. The card is `position: relative`. */
export const coverLink = styles.CoverLink;
