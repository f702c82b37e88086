/*
 * Runs an upload in two steps: the blobs are sent to storage, then the stored ones are registered
 * in the folder. upload checks the sizes and starts send; settle judges the results and calls
 * register, or asks first when some files failed. The ref batch holds the stage and the abort
 * controller, which cancel reads when its question is answered. Until registering begins an upload
 * can be aborted; afterwards it can't.
 */
import { type Dispatch, type SetStateAction, useRef } from 'react';
import { AzureStorageModule } from '@/common/blobs';
import { getSumOfFileSize } from '@/common/fileSizes';
import { useAlert } from '@/components/alerts';
import { noCacheQueryKeys, useMutation, useQueryClient } from '@/core/query';
import {
  MAX_ATTACHMENTS_SIZE,
  type PickedFile,
  uploadFiles,
  type UploadResult,
} from '@/features/files';
import { i18nKeys } from '@/i18n';
import { useStorageCheck } from '../usage';
import type {
  FileUpload,
  StopRequest,
  UploadProcessEntry,
  UploadRequest,
} from './FileUploadContext';
import { showEnd, showProgress } from './processList';
import { useFileRegistration } from './useFileRegistration';

interface Batch {
  controller: AbortController;
  /**
   * Files are sent, then registered in their folder, and only then they are there. Nothing goes on
   * after a failure or while the user decides.
   */
  stage: 'sending' | 'registering' | 'registered' | 'nothing';
}

type ListSetter = Dispatch<SetStateAction<readonly UploadProcessEntry[]>>;

/** What can be registered: the file box takes no file without a name or content. */
const getStoredFiles = (results: UploadResult<PickedFile>[]) =>
  results.flatMap((result) => {
    const { fileName: name, size } = result.file;
    // An empty file is dropped even if it was sent, and so counts as failed when settle compares
    // the lengths.
    return result.success && name && size > 0 ? [{ name, url: result.targetUrl, size }] : [];
  });

/** Brings files of the device into a folder of the file box. */
export function useFileUpload(setUploadProcessList: ListSetter): FileUpload {
  const title = i18nKeys.QK_FILE_BOX;
  const alert = useAlert();
  const client = useQueryClient();
  const { checkStorage, isLoadingStorage } = useStorageCheck();
  const registration = useFileRegistration();
  // The buttons of an alert are pressed long after they were drawn, so none of this is state.
  const batch = useRef<Batch>({ controller: new AbortController(), stage: 'nothing' });
  // True from the question about stopping until it is answered. Meanwhile a finished registration
  // does not call onSuccess, so the screen does not change under the open alert.
  const isAskingToStop = useRef(false);

  const sending = useMutation(send, {
    onSuccess: settle,
    onError: (_, { onError }) => fail(onError),
  });

  function fail(onError: () => void) {
    batch.current.stage = 'nothing';
    onError();
  }

  function send({ files }: UploadRequest) {
    const controller = new AbortController();
    const { signal } = controller;
    // Each batch gets a new controller, because an aborted signal stays aborted and would stop the
    // next try as well.
    batch.current = { controller, stage: 'sending' };
    return uploadFiles(files, AzureStorageModule.qkFile, {
      abortSignal: signal,
      onProgress(progress, file) {
        // Late reports of an aborted batch are dropped; they would fill the list again that stop
        // has emptied.
        if (!signal.aborted) setUploadProcessList(showProgress(progress, file));
      },
      onComplete(result) {
        if (!signal.aborted) setUploadProcessList(showEnd(result));
      },
    });
  }

  function settle(results: UploadResult<PickedFile>[], request: UploadRequest) {
    const { onError } = request;
    const files = getStoredFiles(results);
    const { signal } = batch.current.controller;
    // Set before the branches, so that while the question about failed files is open there is
    // nothing to cancel. Only register moves the stage on.
    batch.current.stage = 'nothing';
    // Comes first, so files that were sent before the abort are not registered.
    if (signal.aborted) {
      onError();
    } else if (files.length === 0) {
      alert({ title, message: i18nKeys.QK_FILE_BOX_SAVE_FAILURE_INFO });
      onError();
    } else if (files.length === results.length) {
      // With three files all stored, three are registered at once. With two of three, the user
      // decides: OK registers the two, Cancel ends the try through onError.
      register(files, request);
    } else {
      alert({
        title,
        message: i18nKeys.QK_HAS_FAILED_ATTACHMENT_SAVE_CONFIRM_INFO,
        buttons: [
          { text: i18nKeys.QK_CANCEL, style: 'cancel', onPress: onError },
          { text: i18nKeys.QK_OK, onPress: () => register(files, request) },
        ],
      });
    }
  }

  function register(files: ReturnType<typeof getStoredFiles>, request: UploadRequest) {
    batch.current.stage = 'registering';
    // The request is spread first, so that the stored files and the callbacks below replace its
    // own.
    registration.register({
      ...request,
      files,
      onSuccess() {
        batch.current.stage = 'registered';
        // Otherwise the answer to the question leads on.
        if (!isAskingToStop.current) request.onSuccess();
      },
      onError() {
        // Files at "100 %" would look as if they had arrived.
        setUploadProcessList([]);
        fail(request.onError);
      },
    });
  }

  function upload(request: UploadRequest) {
    const size = getSumOfFileSize(request.files);
    // Room in the storage is checked before the limit for one upload. A total of exactly
    // MAX_ATTACHMENTS_SIZE still passes.
    if (!checkStorage(size)) {
      // The next try may find other figures.
      const queryKey = noCacheQueryKeys.institution.storage.toKey();
      void client.invalidateQueries({ queryKey });
      request.onError();
    } else if (size > MAX_ATTACHMENTS_SIZE) {
      alert({ title, message: i18nKeys.QK_FILE_BOX_APPEND_FILE_OVER_SIZE_FAILURE_INFO });
      request.onError();
    } else {
      sending.mutate(request);
    }
  }

  function cancel({ onCancelSuccess, onUploadComplete }: StopRequest) {
    // Serves both the user who declines to stop and the one told that it is too late. If
    // registration ended meanwhile, onUploadComplete makes up for the withheld onSuccess; if it
    // still runs, its own onSuccess leads on, as the flag is down again.
    function goOn() {
      isAskingToStop.current = false;
      if (batch.current.stage === 'registered') onUploadComplete();
    }
    function stop() {
      // The stage is read when OK is pressed, not when the question appears: an upload that was
      // sending then may be registered by now.
      const { stage, controller } = batch.current;
      if (stage === 'registering' || stage === 'registered') {
        const message = i18nKeys.QK_FILE_BOX_CANNOT_CANCEL_UPLOAD_INFO;
        // The flag stays up until this second alert is answered too.
        alert({ title, message, buttons: [{ text: i18nKeys.QK_OK, onPress: goOn }] });
        return;
      }
      isAskingToStop.current = false;
      // The batch failed, or its sending ended without a registration, while the question was
      // open; there is nothing left to abort.
      if (stage === 'nothing') return;
      controller.abort();
      setUploadProcessList([]);
      onCancelSuccess();
    }
    isAskingToStop.current = true;
    alert({
      title,
      message: i18nKeys.QK_FILE_BOX_CANCEL_CONFIRM_INFO,
      buttons: [
        { text: i18nKeys.QK_CANCEL, style: 'cancel', onPress: goOn },
        { text: i18nKeys.QK_OK, onPress: stop },
      ],
    });
  }

  return {
    upload,
    cancel,
    isUploading: sending.isLoading || registration.isLoading,
    isLoading: isLoadingStorage,
  };
}
