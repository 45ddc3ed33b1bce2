import type { SearchResult } from 'modules/search/search-store';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { Paragraph } from 'modules/ui/components/text/Paragraph';
import { BlockTitle } from '../text/BlockTitle';
import beside from './Beside.module.css';

/** A few sentences about a place or a theme. The backend parts paragraphs by the two characters "\" and "n". */
export const SeoTextBlock = ({ title, content }: SearchResult['seoContentBlock']) =>
  title &&
  content && (
    <PageContainer component="section" className={beside.Beside}>
      <BlockTitle>{title}</BlockTitle>
      <div>
        {content
          .split('\\n')
          .filter(Boolean)
          .map((text, index) => (
            <Paragraph key={index}>{text}</Paragraph>
          ))}
      </div>
    </PageContainer>
  );
