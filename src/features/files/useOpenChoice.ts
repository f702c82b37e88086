import { i18nKeys, useTranslate } from '@/i18n';
import { showActionSheet } from '@/platform/actionSheet';
import { getFileExtension, isImage } from './fileTypes';

interface OpenChoice {
  fileName: string;
  preview: () => void;
  openElsewhere: () => void;
}

/** Asks where to open a file: in the app, which can show documents and pictures, or elsewhere. */
export function useOpenChoice() {
  const translate = useTranslate();

  return async ({ fileName, preview, openElsewhere }: OpenChoice) => {
    const hasPreview = getFileExtension(fileName) === 'pdf' || isImage(fileName);
    const entries = [
      ...(hasPreview ? [{ text: i18nKeys.QK_ATTECHMENT_OPEN_IN_ZP, run: preview }] : []),
      { text: i18nKeys.QK_ATTECHMENT_OPEN_WITH_EXPLORER, run: openElsewhere },
      { text: i18nKeys.QK_CANCEL, run: () => {} },
    ];
    const chosen = await showActionSheet({
      options: entries.map(({ text }) => translate(text)),
      cancelButtonIndex: entries.length - 1,
    });
    if (chosen !== undefined) entries[chosen]?.run();
  };
}
