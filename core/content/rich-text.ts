import type { RichText } from 'core/records/content';

/** A field's text without its looks, one for each paragraph. */
export const textsOf = (field: RichText | undefined) => field?.map(({ text }) => text) ?? [];

/** The text of a field that holds one line, such as a title. */
export const lineOf = (field: RichText | undefined) => textsOf(field)[0] ?? '';
