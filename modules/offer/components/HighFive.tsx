import { Icon, type IconProps } from 'modules/icons/Icon';

/** A raised hand that claps into another one. */
export const HighFive = (props: IconProps) => (
  <Icon box={[131, 140]} {...props}>
    <g fill="none" stroke="#FFFFFF" strokeWidth={5} strokeLinecap="round" strokeLinejoin="round">
      <path d="M38 134 C34 112 20 100 13 84 C8 72 20 66 27 76 L37 90 L31 38 C30 27 44 25 46 36 L51 70 L50 22 C50 11 65 11 66 22 L67 69 L73 28 C75 17 89 19 88 30 L83 74 L91 46 C94 36 107 40 104 51 L94 98 C91 112 88 120 87 134" />
      <path d="M97 20 L103 8 M110 28 L121 19 M115 41 L128 39" />
    </g>
  </Icon>
);
