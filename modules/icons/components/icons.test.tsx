/*
 * Checks the icons by rendering them and reading attributes of the resulting SVG. Two helpers
 * fetch the root element and the first path's outline. Outlines are compared with each other
 * instead of with fixed text, so a drawing can be redone without touching the tests.
 */
import { render } from '@testing-library/react';
import type { ReactNode } from 'react';
import { describe, expect, it } from 'vitest';
import { CategoryIcon } from './CategoryIcon';
import { ChevronIcon } from './ChevronIcon';
import { ClockIcon } from './ClockIcon';
import { LearningCenterIcon } from './LearningCenterIcon';
import { LicenseIcon } from './LicenseIcon';
import { NumberIcon } from './NumberIcon';
import { SocialIcon } from './SocialIcon';
import { StarIcon } from './StarIcon';
import { ThumbIcon } from './ThumbIcon';
import { TransportModeIcon } from './TransportModeIcon';

const draw = (icon: ReactNode) => render(icon).container.querySelector('svg')!;
/**
 * Null means that the path is there without an outline; with no path at all this throws.
 */
const shape = (icon: ReactNode) => draw(icon).querySelector('path')!.getAttribute('d');

describe('every icon', () => {
  it('keeps a size of 0, its own view box and what the caller puts on it', () => {
    // The lookaheads accept the attributes in any order. A width of 0 must survive although it is
    // falsy, while the height that isn't given comes from the box.
    expect(draw(<StarIcon width={0} fill="#E71575" data-test-id="star" />).outerHTML).toMatch(
      /^<svg (?=.*width="0")(?=.*height="10")(?=.*viewBox="0 0 11 10")(?=.*fill="#E71575")(?=.*data-test-id="star")/,
    );
  });

  it('is hidden from assistive technology unless it has a name', () => {
    expect(draw(<StarIcon />).getAttribute('aria-hidden')).toBe('true');
    expect(draw(<StarIcon aria-label="Expertise" />).getAttribute('aria-hidden')).toBeNull();
    expect(draw(<LicenseIcon />).getAttribute('aria-hidden')).toBeNull();
  });
});

describe('families', () => {
  it('find their drawing by its name', () => {
    const mode = (name: string) => shape(<TransportModeIcon name={name} />);
    const category = (key?: string) => shape(<CategoryIcon category={key} />);
    const number = (value: number) => shape(<NumberIcon number={value} />);
    const chevron = (direction: string) => shape(<ChevronIcon direction={direction} />);

    expect(mode('walkingTour')).toBe(mode('Walking'));
    expect(mode('segway')).toBe(mode('directions'));
    // Without this, the checks above would also pass if every name led to the same drawing.
    expect(mode('Walking')).not.toBe(mode('directions'));
    expect(category('story telling')).toBe(category('night-tour'));
    expect(category('Night-tour')).toBe(category());
    expect(category('night-tour')).not.toBe(category());
    expect(number(6)).toBe(number(1));
    expect(number(5)).not.toBe(number(1));
    expect(chevron('down')).toBe(chevron('bottom'));
  });

  it('leave the place of an unknown name empty', () => {
    expect(shape(<SocialIcon name="linkedin" />)).toBeNull();
    // Plain objects inherit a 'constructor', so a bare lookup by this name would find a function
    // instead of nothing.
    expect(shape(<LearningCenterIcon name="constructor" />)).toBeNull();
    expect(shape(<ThumbIcon direction="sideways" />)).toBeNull();
  });
});

describe('ClockIcon', () => {
  // The hour hand rests at 3, so 6:00 gives 6 × 30 − 90 = 90 degrees; the minute hand rests at 12,
  // so 30 minutes give 30 × 6 = 180.
  it.each([
    [undefined, undefined, null, null],
    [3, 0, 0, 0],
    ['12', '30', 274, 180],
    [0, 0, -90, 0],
    [6, 30, 94, 180],
    [6, 0, 90, 0],
    [18, 30, 450, 180],
    [23, 59, 600, 354],
  ])('at %s:%s turns the hour hand by %s and the minute hand by %s degrees', (hour, minutes, hourAngle, minuteAngle) => {
    // Selecting inside the group leaves out the clock's face. The minute hand is drawn first,
    // hence the swapped order in the expectation.
    const hands = [...draw(<ClockIcon hour={hour} minutes={minutes} />).querySelectorAll('g path')];
    const turn = (angle: number | null) => (angle === null ? null : `rotate(${angle} 9.5 9.5)`);
    expect(hands.map((hand) => hand.getAttribute('transform'))).toEqual([turn(minuteAngle), turn(hourAngle)]);
  });
});
