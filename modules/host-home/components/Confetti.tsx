/*
 * Draws falling paper on a canvas, frame by frame, until the last piece has left the window. A new
 * window size starts the rain again with fresh pieces.
 */
import { useEffect, useRef } from 'react';
import { useWindowSize } from 'core/browser/use-window-size';
import { prefersReducedMotion } from 'core/browser/prefers-reduced-motion';
import styles from './Confetti.module.css';

const COLOURS = ['--brand', '--brand-deep', '--warning', '--success-bright', '--blush'];
const PIECES = 160;

interface Piece {
  x: number;
  y: number;
  speed: number;
  drift: number;
  turn: number;
  colour: string;
}

/** Slips of paper that rain over the window once. */
export function Confetti() {
  const canvas = useRef<HTMLCanvasElement>(null);
  const { width, height } = useWindowSize();
  useEffect(() => {
    const context = canvas.current?.getContext('2d');
    // Whoever asks for less motion gets an empty canvas.
    if (!context || prefersReducedMotion()) return undefined;
    const look = getComputedStyle(document.documentElement);
    const colours = COLOURS.map((name) => look.getPropertyValue(name));
    // Pieces start up to one window height above the top, so they come in one after another.
    // Colours are dealt in turn: with five of them, piece 7 gets the third.
    const pieces = Array.from({ length: PIECES }, (_piece, i): Piece => ({
      x: Math.random() * width,
      y: -Math.random() * height,
      speed: 2 + Math.random() * 3,
      drift: Math.random() - 0.5,
      turn: Math.random() * Math.PI,
      colour: colours[i % colours.length]!,
    }));
    let frame = requestAnimationFrame(function draw() {
      context.clearRect(0, 0, width, height);
      for (const piece of pieces) {
        piece.y += piece.speed;
        piece.x += piece.drift;
        piece.turn += 0.08;
        context.save();
        context.translate(piece.x, piece.y);
        context.rotate(piece.turn);
        context.fillStyle = piece.colour;
        // The cosine flattens the slip as it turns: 6 high at 0, nothing at a quarter turn, which
        // looks like tumbling.
        context.fillRect(-5, -3, 10, 6 * Math.cos(piece.turn));
        context.restore();
      }
      // One piece still above the lower edge keeps the loop going.
      if (pieces.some(({ y }) => y < height)) frame = requestAnimationFrame(draw);
    });
    return () => cancelAnimationFrame(frame);
  }, [width, height]);
  return <canvas ref={canvas} className={styles.Confetti} width={width} height={height} aria-hidden />;
}
