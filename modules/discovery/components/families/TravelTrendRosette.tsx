/*
 * Draws the badge as inline SVG: ribbons and disc share one gradient, and a dashed ring and the
 * words lie on top because they come later.
 */
import { Icon, type IconProps } from 'modules/icons/Icon';

/**
 * Each line stands 16 units below the one before, at 34, 50, 66 and 82; another would need new
 * spacing.
 */
const LINES = ['THE', 'LATEST', 'TRAVEL', 'TREND'];

/** A badge with two ribbons: the latest travel trend. */
export const TravelTrendRosette = ({ className }: Pick<IconProps, 'className'>) => (
  <Icon box={[104, 131]} className={className}>
    <defs>
      <linearGradient id="latest-travel-trend-gradient" x2="1" y2="1">
        <stop stopColor="#F5515F" />
        <stop offset="1" stopColor="#A21880" />
      </linearGradient>
    </defs>
    <g fill="url(#latest-travel-trend-gradient)">
      <path d="M24 88l-10 40 17-6 11 9 10-34zM80 88l10 40-17-6-11 9-10-34z" opacity=".8" />
      <circle cx="52" cy="52" r="52" />
    </g>
    <circle cx="52" cy="52" r="46" fill="none" stroke="#fff" strokeDasharray="2 3" />
    <g fill="#fff" fontSize="15" fontWeight="800" textAnchor="middle">
      {LINES.map((line, at) => (
        <text key={line} x="52" y={34 + at * 16}>
          {line}
        </text>
      ))}
    </g>
  </Icon>
);
