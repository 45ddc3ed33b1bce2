import { CollectionReader } from '../components/reader/CollectionReader';

/** Something to learn, on one long page. */
export default function CollectionReaderPage() {
  return <CollectionReader />;
}
