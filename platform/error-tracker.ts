interface Installation {
  token: string;
  application: string;
  version: string;
  enabled: boolean;
}

let installed: Installation | undefined;
const metadata: Record<string, string> = {};
const reports: { text: string; metadata: Record<string, string> }[] = [];

/** The error-tracking agent. Without a token nothing leaves the page; the last reports are kept for a look by hand. */
export const errorTracker = {
  install(installation: Installation) {
    installed = installation;
  },
  addMetadata(name: string, value: string) {
    metadata[name] = value;
  },
  track(text: string) {
    reports.push({ text, metadata: { ...metadata, application: installed?.application ?? '' } });
    if (reports.length > 50) reports.shift();
  },
  reports,
};
