/*
 * Turns the sheets called "learning" into content documents. A sheet whose first name is "course"
 * becomes one course, and any other becomes a collection followed by its articles. References run
 * by id: a collection lists the ids of its articles, and a course step holds the id and uid of a
 * collection. A collection's order is its sheet's position among all the sheets, so a course
 * standing between two collections leaves a gap in the numbers.
 */
import type { ContentDocument } from 'core/records/content';
import type {
  CourseQuestion,
  CourseStepType,
  HostCourseData,
  LearningArticleData,
  LearningCollectionData,
} from 'core/records/learning';
import { once } from '../once';
import { documentOf, pictureAddress } from './documents';
import { heading } from './rich-text';
import { sheetsOf, type Sheet } from './sheets';
import { articleSlices, slice } from './slices';

const PICTURE = /^[\w-]+\/[\w-]+ \| /;

/** Blocks from one "# title" to the next. The line under it may name a picture. */
function articlesOf({ names: [, uid = '', category = ''], blocks }: Sheet) {
  // Positions of the blocks that open an article. With starts at 0 and 3, the first article takes
  // blocks 0 to 2 and the last runs to the end; blocks before the first title belong to no
  // article.
  const starts = blocks.flatMap(([first = ''], at) => (first.startsWith('# ') ? [at] : []));
  const type = category === 'partner' ? 'partner_center' : category === 'host-tools' ? 'host_tools' : 'learning_center';
  return starts.map((start, i) => {
    const [title = '', ...lines] = blocks[start]!;
    // A line such as "rome/oven | A hot oven" gives the picture and its description. It is shifted
    // off the lines so that it doesn't show up again as body text; a line that doesn't match stays
    // in the body.
    const [picture = '', alt = ''] = PICTURE.test(lines[0] ?? '') ? lines.shift()!.split(' | ') : [];
    const data: LearningArticleData = {
      article_title: heading(title.slice(2)),
      step: starts.length > 1 ? i + 1 : undefined,
      body: [
        ...(picture
          ? [slice('article_image', { image: pictureAddress(`${picture}.jpg`), description: alt, cropping: '16:9' })]
          : []),
        ...[lines, ...blocks.slice(start + 1, starts[i + 1])].filter((block) => block.length > 0).flatMap(articleSlices),
      ],
    };
    // The number starts at 1 and is added even to a lone article, which has no step.
    return documentOf(type, `${uid}-${i + 1}`, data);
  });
}

function collectionOf(sheet: Sheet, order: number): ContentDocument[] {
  const [, uid = '', category = '', icon, logo] = sheet.names;
  const [title = '', intro] = sheet.facts;
  const articles = articlesOf(sheet);
  const data: LearningCollectionData = {
    category,
    title,
    intro,
    icon,
    logo: logo as LearningCollectionData['logo'],
    order,
    articles: articles.map(({ id }) => ({ article: { id } })),
  };
  return [documentOf('collection', uid, data), ...articles];
}

/** "? question", four options of which "* " marks the right one, and "! explanation" */
function questionOf(lines: readonly string[]): CourseQuestion {
  // Keeps the typed order, because the answer is a position counted from 1: a star on the third
  // option gives "3".
  const options = lines.filter((line) => /^[*-] /.test(line));
  return {
    question: lines[0]!.slice(2),
    ...Object.fromEntries(options.map((line, i) => [`option_${i + 1}`, line.slice(2)])),
    answer: String(options.findIndex((line) => line.startsWith('*')) + 1),
    explanation: lines.at(-1)!.slice(2),
  };
}

function courseOf({ names: [, uid = '', icon, tier], facts, blocks: [steps = [], ...questions] }: Sheet) {
  const [name = '', intro, recommendation, quiz_description, quiz_success_message] = facts;
  const data: HostCourseData = {
    name,
    icon,
    intro,
    recommendation,
    tier,
    quiz_description,
    quiz_success_message,
    steps: steps.map((line) => {
      // The first two words are the type and the collection's uid; whatever follows is joined
      // again as the title, so titles may hold spaces.
      const [type, collection = '', ...title] = line.split(' ');
      // An empty document made just for its id, so the collection needn't be built before the
      // course.
      const { id } = documentOf('collection', collection, {});
      return { type: type as CourseStepType, title: title.join(' '), step: { uid: collection, id } };
    }),
    questions: questions.map(questionOf),
  };
  return documentOf('course', uid, data);
}

/** What hosts learn from: collections of articles, and courses through them. */
export const learningDocuments = once(() =>
  sheetsOf('learning').flatMap((sheet, order) => (sheet.names[0] === 'course' ? courseOf(sheet) : collectionOf(sheet, order))),
);
