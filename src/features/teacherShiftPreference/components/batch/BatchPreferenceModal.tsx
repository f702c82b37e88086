import { StyleSheet } from 'react-native';
import { Button } from '@/components/Button';
import { Failure, Loading } from '@/components/LoadState';
import { i18nKeys } from '@/i18n';
import { ModalWrapper } from './ModalWrapper';
import { TimeBlock } from './TimeBlock';
import { useBatchInputModal } from './useBatchInputModal';

/** Sets the times of a whole month by the days of the week. */
export function BatchPreferenceModal() {
  const {
    isVisible,
    saved,
    blocks,
    isSaving,
    allDaysIsSelected,
    isDisabled,
    handleAddOption,
    handleChangeOption,
    handleDeleteOption,
    handleClose,
    handleOk,
  } = useBatchInputModal();

  function drawBlocks() {
    // What is changed without the newest blocks would take their place.
    if (saved.isFetching) return <Loading />;
    if (!saved.isSuccess) return <Failure error={saved.error} onRetry={saved.refetch} />;
    return (
      <>
        {blocks.map((block, index) => (
          <TimeBlock
            key={index}
            block={block}
            onChange={(changed) => handleChangeOption(index, changed)}
            onDelete={() => handleDeleteOption(index)}
            takenDays={blocks.toSpliced(index, 1).flatMap(({ days }) => days)}
          />
        ))}
        <Button
          containerStyle={styles.add}
          disabled={allDaysIsSelected}
          icon="zp-add"
          onPress={handleAddOption}
          title={i18nKeys.TEACHER_PREFERENCE_ADD_OPTION}
          type="outline"
        />
      </>
    );
  }
  return (
    <ModalWrapper
      disabled={isDisabled}
      isLoading={isSaving}
      onClose={handleClose}
      onOk={handleOk}
      title={i18nKeys.TEACHER_PREFERENCE_BATCH_SETTING}
      visible={isVisible}
    >
      {drawBlocks()}
    </ModalWrapper>
  );
}

const styles = StyleSheet.create({ add: { alignSelf: 'flex-end', minHeight: 44 } });
