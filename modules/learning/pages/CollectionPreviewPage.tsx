import { CollectionReader } from '../components/reader/CollectionReader';

/** A collection as its editor will publish it. */
export default function CollectionPreviewPage() {
  return <CollectionReader isPreview />;
}
