/*
 * Lets a host choose ways of getting around, add others in free text and set the room in a car or
 * boat. The hook loads and saves through usePortfolioForm, with readTransportModes and
 * writeTransportModes translating between stored records and form values; the component only draws
 * the form it is given. Whoever uses it calls the hook and passes the result in, so the state
 * lives outside this component.
 */
import { Analytics } from 'core/analytics/analytics';
import { useTranslation } from 'core/i18n/use-translation';
import { logDispatch } from 'core/store/log-dispatch';
import { TransportModeIcon } from 'modules/icons/components/TransportModeIcon';
import { keyOfChoice } from 'modules/profile/key-of-choice';
import { TRANSPORT_OPTIONS, ownModes, readTransportModes, writeTransportModes } from 'modules/profile/transport-options';
import { usePortfolioForm } from 'modules/profile/use-portfolio-form';
import { Paragraph } from 'modules/ui/components/text/Paragraph';
import { AddOwnOption } from '../choices/AddOwnOption';
import { ChoiceList, ChoiceRow } from '../choices/ChoiceList';
import { FormIntro } from '../frame/FormIntro';
import { SaveBar } from '../frame/SaveBar';
import { WarningMessage } from '../frame/WarningMessage';
import { PassengerCountSelector } from './PassengerCountSelector';
import styles from './TransportModesForm.module.css';

/**
 * Shared by the form's own tracking and the calls below, so that they are counted together.
 */
const CATEGORY = 'Transportation mode';

/** Whoever has never saved any gets the usual ones suggested, and only has to save them. */
export function useTransportModesForm() {
  const form = usePortfolioForm('transport-modes', {
    category: CATEGORY,
    action: 'SAVE_DETAILS',
    open: readTransportModes,
    pack: writeTransportModes,
    keyOf: keyOfChoice,
  });
  // True only for a list that has arrived and is empty. While loading, data is undefined and the
  // comparison is false, so nothing is called a suggestion too early.
  const isSuggested = form.load.data?.length === 0;
  // Suggested modes are in the form without the host having touched it, so the form counts as
  // changed from the start. isChanged has to come after the spread, or the form's own value would
  // replace it.
  return { ...form, isSuggested, isChanged: form.isChanged || isSuggested };
}

export function TransportModesForm({ form }: { form: ReturnType<typeof useTransportModesForm> }) {
  const { t } = useTranslation();
  // Holds the listed modes and the host's own texts alike, as plain strings.
  const { modes } = form.values;
  const title = t('HostProfile.Transport.question');

  function toggle(mode: string) {
    const isChosen = modes.includes(mode);
    Analytics.track(CATEGORY, isChosen ? 'Remove option' : 'Add option', mode);
    logDispatch('SET_OPTION', mode);
    // Only the modes change. A car size that was set stays in the form values when Car is unticked
    // and is there again when it is ticked once more.
    form.change({ modes: isChosen ? modes.filter((one) => one !== mode) : [...modes, mode] });
  }
  // Draws listed and own modes the same way; for an own one, the text typed is both value and
  // name. The note about the default appears on two modes only, and only while the choice is a
  // suggestion.
  const option = (mode: string, name: string) => (
    <ChoiceRow key={mode} value={mode} checked={modes.includes(mode)} onChange={() => toggle(mode)}>
      <span className={styles.Option}>
        <TransportModeIcon name={mode} className={styles.Icon} />
        <span className={styles.Name}>
          {name}
          {form.isSuggested && (mode === 'Walking' || mode === 'PublicTransport') && (
            <small className={styles.Suggested}>{t('HostProfile.Transport.byDefault')}</small>
          )}
        </span>
      </span>
    </ChoiceRow>
  );
  // Used only while the car or boat is chosen. The name picks the form value to read and, in the
  // change below, the one to write.
  const passengers = (name: 'car' | 'boat') => (
    <div className={styles.Passengers}>
      <PassengerCountSelector
        value={form.values[name]}
        onChange={(size) => {
          Analytics.track(CATEGORY, `Update ${name} size`, String(size));
          logDispatch(`SET_GROUP_SIZE_${name.toUpperCase()}`, String(size));
          form.change({ [name]: size });
        }}
      />
    </div>
  );

  return (
    <form {...form.props}>
      <FormIntro title={title}>
        <Paragraph>{t('HostProfile.Transport.hint')}</Paragraph>
      </FormIntro>
      <ChoiceList label={title} isColumn>
        {TRANSPORT_OPTIONS.map((mode) => (
          <div key={mode}>
            {option(mode, t(`HostProfile.Transport.${mode}`))}
            {mode === 'Car' && modes.includes(mode) && passengers('car')}
            {mode === 'Boat' && modes.includes(mode) && passengers('boat')}
          </div>
        ))}
        {ownModes(modes).map((mode) => option(mode, mode))}
        <AddOwnOption
          text={t('HostProfile.Transport.addOther')}
          placeholder={t('HostProfile.Transport.otherExample')}
          onAdd={(mode) => modes.includes(mode) || toggle(mode)}
        />
      </ChoiceList>
      <SaveBar form={form} text={t('HostProfile.Frame.save')} canExit>
        {form.isEmpty && <WarningMessage text={t('HostProfile.Transport.needsOne')} />}
      </SaveBar>
    </form>
  );
}
