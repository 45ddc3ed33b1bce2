import type { TextKey } from 'core/i18n/translator';
import { useTranslation } from 'core/i18n/use-translation';
import type { B2BPartner } from 'modules/experience/partners';
import { Strong } from 'modules/ui/components/text/Strong';

/** What a partner company says of its experiences, with its gift in bold. */
export function PartnerText({ text, usps }: { text: TextKey; usps: B2BPartner['usps'] }) {
  const { t, rich } = useTranslation();
  return rich(text, { gift: <Strong weight="semi-bold">{t(usps.gift)}</Strong> });
}
