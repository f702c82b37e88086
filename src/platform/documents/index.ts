import { getDocumentAsync } from 'expo-document-picker';
import { untilPickerHasGone } from '../pickerWindow';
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
    await untilPickerHasGone();
    return assets.map(({ uri, name, mimeType, size }) => ({
      path: uri,
      name,
      type: mimeType,
      size,
    }));
  },
};
