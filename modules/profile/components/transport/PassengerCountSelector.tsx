/*
 * Counts from 1 to LARGEST_SIZE, where the last step stands for "or more": if the limit were 9, a
 * value of 9 would show as "8+". Both handlers check the limits themselves, so a press at either
 * end changes nothing.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { CounterControl } from 'modules/ui/components/inputs/CounterControl';
import { LARGEST_SIZE } from 'modules/profile/transport-options';

/** How many passengers a car or boat has room for. */
export function PassengerCountSelector({ value, onChange }: { value: number; onChange: (size: number) => void }) {
  const { t } = useTranslation();
  return (
    <CounterControl
      value={value}
      shownValue={value >= LARGEST_SIZE ? `${LARGEST_SIZE - 1}+` : undefined}
      minValue={1}
      maxValue={LARGEST_SIZE}
      onDecrease={() => value > 1 && onChange(value - 1)}
      onIncrease={() => value < LARGEST_SIZE && onChange(value + 1)}
    >
      {t('HostProfile.Transport.passengers')}
    </CounterControl>
  );
}
