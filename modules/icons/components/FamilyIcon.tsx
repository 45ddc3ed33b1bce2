import { Icon, type IconProps } from '../Icon';

/** A child between two others, who stand back. */
export const FamilyIcon = (props: IconProps) => (
  <Icon box={[16, 12]} {...props}>
    <path
      opacity={0.5}
      d="M3 1a2 2 0 0 1 0 4 2 2 0 0 1 0-4zM0 12v-3.5a3 3 0 0 1 5-2.2v5.7zM13 1a2 2 0 0 1 0 4 2 2 0 0 1 0-4zM16 12v-3.5a3 3 0 0 0-5-2.2v5.7z"
    />
    <path d="M8 3.2a1.8 1.8 0 0 1 0 3.6 1.8 1.8 0 0 1 0-3.6zM5.4 12v-2a2.6 2.6 0 0 1 5.2 0v2z" />
  </Icon>
);
