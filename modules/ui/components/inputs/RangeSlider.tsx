import clsx from 'clsx';
import type { ComponentProps, CSSProperties } from 'react';
import styles from './RangeSlider.module.css';

interface Props extends Omit<ComponentProps<'input'>, 'type' | 'min' | 'max' | 'step' | 'value' | 'onChange'> {
  min: number;
  max: number;
  step?: number;
  value: number;
  onChange: (value: number) => void;
}

/** A number on a scale, for what need not be typed. Name it by `aria-label`; `aria-valuetext` says the number in words. */
export function RangeSlider({ min, max, value, onChange, className, ...rest }: Props) {
  const filled = { '--filled': `${((value - min) / (max - min)) * 100}%` } as CSSProperties;
  return (
    <input
      {...rest}
      type="range"
      min={min}
      max={max}
      value={value}
      style={filled}
      className={clsx(styles.RangeSlider, className)}
      onChange={({ target }) => onChange(target.valueAsNumber)}
    />
  );
}
