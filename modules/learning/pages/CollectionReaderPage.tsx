import { useParams } from 'core/navigation/router';
import NotFoundPage from 'modules/page/components/NotFoundPage';
import { Loaded } from 'modules/page/components/Loaded';
import { PageLoading } from 'modules/page/components/PageLoading';
import { CollectionReader } from '../components/reader/CollectionReader';
import { useLearningCollection } from '../learning-content';

/** Something to learn, on one long page. */
export default function CollectionReaderPage() {
  const { id = '' } = useParams();
  return (
    <Loaded from={useLearningCollection(id)} skeleton={<PageLoading />} empty={<NotFoundPage />}>
      {(collection) => <CollectionReader key={collection.id} collection={collection} />}
    </Loaded>
  );
}
