import { MainButton } from '@/components/Button';
import { useAskBeforeLeaving } from '@/components/form';
import { Loaded } from '@/components/Loaded';
import { Page } from '@/components/Page';
import { RightComponent } from '@/components/ScreenHeader';
import { useRouteParams } from '@/core/navigation';
import { useConfirmSave } from '@/features/attachments';
import { i18nKeys } from '@/i18n';
import { Attachments } from '../components/editor/Attachments';
import { AutoSend } from '../components/editor/AutoSend';
import { ContentBlock } from '../components/editor/ContentBlock';
import { NoticeConfig } from '../components/editor/NoticeConfig';
import { ReceiverSelector } from '../components/editor/ReceiverSelector';
import { TplSelector } from '../components/editor/TplSelector';
import { useNoticeAttachments } from '../form/useNoticeAttachments';
import { useUpsertNotice } from '../form/useUpsertNotice';
import { useUploadImage } from '../mutations';
import { NoticeStatus, type NoticeTemplate } from '../types';

/** Writes a notice, or changes one that has not gone out yet. */
export function NoticeUpsert() {
  const { noticeId } = useRouteParams<'noticeUpsert'>();
  const { handler, noticeModel, query, isEditPage, isFetching, handleSave, isSaving } =
    useUpsertNotice(noticeId);
  const { attachments, contentList, isAuto, sendTime, status } = noticeModel;
  const confirmSave = useConfirmSave(i18nKeys.QK_NOTICE, attachments);
  const files = useNoticeAttachments({ attachments, setAttachments: handler.handleAttachments });
  const askBeforeLeaving = useAskBeforeLeaving(i18nKeys.QK_NOTICE, files.cancel);
  const image = useUploadImage((block) =>
    handler.handleContentListChange((blocks) => [...blocks, block]),
  );
  const isBusy = isFetching || isSaving || files.isUploading || image.isLoading;
  const isFilled = !isEditPage || status !== undefined;

  const save = (isSaveAsDraft: boolean) => confirmSave(() => handleSave(isSaveAsDraft));
  function applyTemplate({ importance, labelIds, title, textContent }: NoticeTemplate) {
    handler.handleImportanceChanged(importance);
    handler.handleLabelIdsChanged(labelIds);
    handler.handleTitleChange(title);
    handler.handleContentListChange([{ type: 'text', content: textContent }]);
  }

  return (
    <Page
      column="form"
      disabledGoBack={isFetching || isSaving}
      isSaving={isSaving}
      onGoBackPress={askBeforeLeaving}
      rightComponent={
        <RightComponent
          disabled={isBusy || !isFilled}
          loading={isSaving}
          onPress={() => save(false)}
          title={i18nKeys.QK_SEND}
        />
      }
      title={isEditPage ? i18nKeys.NOTICE_EDIT_PAGE_TITLE : i18nKeys.NOTICE_ADD_PAGE_TITLE}
    >
      {isFilled ? (
        <>
          <TplSelector onTplSelected={applyTemplate} />
          <ReceiverSelector
            cocs={noticeModel.cocs}
            kids={noticeModel.kids}
            onCocChange={handler.handleClassSelectorChanged}
            onKidsChange={handler.handleKidSelectorChanged}
            onReceiveTypeChange={handler.handleReceiveTypeChanged}
            receiveType={noticeModel.receiveType}
          />
          <NoticeConfig
            importance={noticeModel.importance}
            labelIds={noticeModel.labelIds}
            onImportanceChange={handler.handleImportanceChanged}
            onLabelChange={handler.handleLabelIdsChanged}
            onRangeTypeChange={handler.handleEmailRangeChanged}
            rangeType={noticeModel.rangeType}
          />
          <ContentBlock
            contentList={contentList}
            isImageUploading={image.isLoading}
            onContentListChange={handler.handleContentListChange}
            onImageSelected={image.mutate}
            onTitleChange={handler.handleTitleChange}
            title={noticeModel.title}
          >
            <Attachments
              attachments={attachments}
              disabled={isSaving || files.isUploading}
              onAddFileBoxFiles={files.addFileBoxFiles}
              onAddLocalFiles={(picked) => void files.addLocalFiles(picked)}
              onRemoveFile={files.removeFile}
              uploading={files.isUploading}
            />
          </ContentBlock>
          <AutoSend
            isAuto={isAuto}
            onIsAutoChange={handler.handleIsSendByScheduleChanged}
            onSendTimeChange={handler.handleScheduleDateTimeChanged}
            sendTime={sendTime}
          />
          {(!isEditPage || status === NoticeStatus.Draft) && (
            <MainButton
              disabled={isBusy}
              loading={isFetching || isSaving}
              onPress={() => save(true)}
              title={i18nKeys.QK_SAVE_AS_DRAFT_BTN}
              type="outline"
            />
          )}
        </>
      ) : (
        <Loaded query={query}>{() => null}</Loaded>
      )}
    </Page>
  );
}
