/*
 * Lays out a message as a heading, its content and its buttons inside a `Notice`. A `title` that
 * is a plain string also becomes the document's title; any other node is drawn in the heading
 * alone, because `Title` takes nothing but a string.
 */
import type { ReactNode } from 'react';
import { Notice } from 'modules/ui/components/layout/Notice';
import type { Drawing } from 'modules/ui/components/layout/LineDrawing';
import { Title } from './Title';
import styles from './MessagePage.module.css';

interface Props {
  title: ReactNode;
  drawing?: Drawing;
  children?: ReactNode;
  /** The buttons that lead on. */
  actions?: ReactNode;
}

/** A page that has one thing to say. */
export const MessagePage = ({ title, drawing, children, actions }: Props) => (
  <Notice drawing={drawing} actions={actions} className={styles.MessagePage}>
    {typeof title === 'string' && <Title>{title}</Title>}
    <h1 className={styles.Title}>{title}</h1>
    {children}
  </Notice>
);
