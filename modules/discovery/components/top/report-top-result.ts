import { trackEvent } from 'core/analytics/track-event';
import type { Experience } from 'core/records/experience';

const SUBJECT = 'clickedExperience Top 5 Slider';

/** Reports that one of the top things to do was pressed. */
export const reportTopResult = ({ title }: Pick<Experience, 'title'>) =>
  trackEvent({ subject: SUBJECT, type: 'click', valueString: title }, { category: SUBJECT, action: 'click', label: title });
