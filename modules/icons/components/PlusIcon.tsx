import { Icon, type IconProps } from '../Icon';

/** A disc in the caller's colour; the plus on it stays white. */
export function PlusIcon(props: IconProps) {
  return (
    <Icon box={[24, 24]} {...props}>
      <circle cx="12" cy="12" r="12" />
      <path d="M12 7v10M7 12h10" stroke="#fff" strokeWidth="2" strokeLinecap="round" />
    </Icon>
  );
}
