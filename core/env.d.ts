/** Set by the bundler: true in the build for the phone's web view. */
declare const IS_APP_BUILD: boolean;

/** What the start page, the phone's shell and the pre-renderer leave on the window for everybody. */
interface Window {
  /** Token and current account of the stored session. */
  tdAuthToken?: string | null;
  tdAccountId?: string | null;
  /** True while an outside host renders the page for search engines. */
  isPreRender?: boolean;
  /** Logs missing texts once more. */
  debugTranslations?: boolean;
  langCode?: string;
  /** What the tag manager reads. */
  dataLayer?: object[];
  /** Page names for analytics: of this page, and of the last one before logging in or signing up. */
  currentPageCategory?: string;
  previousNonAuthPageCategory?: string;
  /** The phone's bridge to its plug-ins, in the app build. */
  phone?: Phone;
}
