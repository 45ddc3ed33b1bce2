import { useEffect, type ReactNode } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { OVER_ITS_PAGE } from 'core/navigation/location-state';
import { useLocation } from 'core/navigation/router';
import { useAskBeforeLeaving } from 'core/navigation/use-ask-before-leaving';
import { useUnloadQuestion } from 'core/navigation/use-unload-question';
import type { SectionId } from 'modules/profile/section-id';
import { HostSidePanelLayout } from './HostSidePanelLayout';
import { ProfileFormWarningRoutes } from './ProfileFormWarningRoutes';

/** What the frame has to know of a form. */
interface FormState {
  /** By which analytics know the form. */
  category: string;
  isChanged: boolean;
  /** Nothing is chosen where something has to be. */
  isEmpty?: boolean;
  isSending: boolean;
  isSent: boolean;
  /** What is wrong with single fields. */
  errors: Partial<Record<string, string | null>>;
  error?: string;
  submit: () => Promise<boolean>;
}

interface Props {
  section: SectionId;
  title: string;
  /** By which analytics know the dialogs of the form. */
  formName: string;
  form: FormState;
  /** What the dialog about unsaved changes does to save them, if more than that. */
  onSave?: () => void;
  onQuestionMark?: () => void;
  children: ReactNode;
}

/** The page of one section: its frame, and the question before changes are lost. */
export function ProfileForm({ section, title, formName, form, onSave, onQuestionMark, children }: Props) {
  const { t } = useTranslation();
  const { pathname, state } = useLocation();
  const page = `/host/profile/${section}/`;

  function goBack() {
    const track = (label: string) => Analytics.track(form.category, 'Back button', label);
    const warn = (name: string) => browserHistory.push(`${page}warning/${name}/`, { ...state, ...OVER_ITS_PAGE });
    if (form.isEmpty) {
      track('Empty modal');
      warn('empty');
    } else if (form.isChanged) {
      track('Unsaved modal');
      warn('unsaved');
    } else {
      track('Go back');
      browserHistory.goBack('/host/profile/');
    }
  }
  useAskBeforeLeaving((form.isEmpty || form.isChanged) && !pathname.includes('/warning/'), goBack);
  useUnloadQuestion(form.isChanged || form.isSending);

  // Whoever wanted to leave while the form was being saved needn't answer any more, either.
  const isAnswered = form.isSent && pathname.includes('/warning/unsaved/');
  useEffect(() => {
    if (isAnswered) browserHistory.goBack(page);
  }, [isAnswered, page]);

  return (
    <>
      <HostSidePanelLayout title={title} onGoBack={goBack} onQuestionMark={onQuestionMark}>
        {children}
      </HostSidePanelLayout>
      <ProfileFormWarningRoutes
        {...{ page, formName }}
        onSave={onSave ?? (() => void form.submit())}
        isSaving={form.isSending}
        error={form.error ? t('HostProfile.Frame.notSaved') : Object.values(form.errors).find(Boolean)}
      />
    </>
  );
}
