import { useRef, useState } from 'react';
import { useAlert, useConfirm } from '@/components/alerts';
import { isIos } from '@/core/appInfo';
import { i18nKeys } from '@/i18n';
import { downloads } from '@/platform/downloads';
import { writeChatLog } from '../writeChatLog';

const ok = { text: i18nKeys.QK_OK };

/** Saves what the chat page offers; only iOS leaves that to the app. */
export function useFileDownload() {
  const alert = useAlert();
  const offerToOpen = useConfirm(i18nKeys.QK_DOWNLOAD_COMPLETE, undefined, i18nKeys.QK_OPEN);
  const [showProgress, setShowProgress] = useState(false);
  const [downloadProgress, setDownloadProgress] = useState(0);
  const cancelDownloadFn = useRef<() => void>(() => undefined);

  const open = (path: string) =>
    downloads.preview(path).catch((error: unknown) => {
      void writeChatLog('File open failed:', String(error));
      alert({
        title: i18nKeys.QK_ERROR,
        message: i18nKeys.QK_FILE_OPEN_FAILED,
        buttons: [ok],
      });
    });

  async function save(url: string, fileName: string) {
    const stop = new AbortController();
    cancelDownloadFn.current = () => stop.abort();
    const { status, path } = await downloads.save({
      url,
      fileName,
      signal: stop.signal,
      onProgress(received, total) {
        if (total > 0) setDownloadProgress(Math.floor((received / total) * 100));
      },
    });
    if (status >= 200 && status < 300) return path;
    // What has been saved is the server's explanation.
    await downloads.remove(path);
    throw new Error(`The file was answered with status ${status}.`);
  }

  async function onFileDownload(url: string) {
    if (!isIos) return;
    // Left out where nobody needs it, with all that it brings along.
    const { getSafeFileName } = await import('./fileNames');
    const fileName = getSafeFileName(url);
    setDownloadProgress(0);
    setShowProgress(true);
    try {
      const path = await save(url, fileName);
      setShowProgress(false);
      offerToOpen(() => void open(path), fileName);
    } catch (error) {
      setShowProgress(false);
      setDownloadProgress(0);
      if (String(error).includes('cancel')) return;
      void writeChatLog('File download failed:', String(error));
      alert({
        title: i18nKeys.QK_ERROR,
        message: i18nKeys.QK_FILE_DOWNLOAD_FAILED,
        buttons: [ok],
      });
    }
  }

  return { onFileDownload, showProgress, setShowProgress, downloadProgress, cancelDownloadFn };
}
