import { getDocumentAsync } from 'expo-document-picker';
import { PickFailure } from '../pickFailure';
import type { Documents } from './types';

export const documents: Documents = {
  async choose({ types, multiple }) {
    const { assets } = await getDocumentAsync({
      type: [...types],
      multiple,
      // The upload reads a document where it lies; a copy of a large one takes time and space.
      copyToCacheDirectory: false,
    });
    if (!assets) throw new PickFailure('cancelled');
    return assets.map(({ uri, name, mimeType, size }) => ({
      path: uri,
      name,
      type: mimeType,
      size,
    }));
  },
};
