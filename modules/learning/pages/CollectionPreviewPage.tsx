import { useParams } from 'core/navigation/router';
import NotFoundPage from 'modules/page/components/NotFoundPage';
import { Loaded } from 'modules/page/components/Loaded';
import { PageLoading } from 'modules/page/components/PageLoading';
import { CollectionReader } from '../components/reader/CollectionReader';
import { useLearningCollection } from '../learning-content';

/** A collection as its editor will publish it. */
export default function CollectionPreviewPage() {
  const { id = '' } = useParams();
  return (
    <Loaded from={useLearningCollection(id)} skeleton={<PageLoading />} empty={<NotFoundPage />}>
      {(collection) => <CollectionReader isPreview collection={collection} />}
    </Loaded>
  );
}
