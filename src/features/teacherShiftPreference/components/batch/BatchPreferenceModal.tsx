import { StyleSheet } from 'react-native';
import { Button } from '@/components/Button';
import { Loading } from '@/components/LoadState';
import { i18nKeys } from '@/i18n';
import { ModalWrapper } from './ModalWrapper';
import { TimeBlock } from './TimeBlock';
import { useBatchInputModal } from './useBatchInputModal';

/** Sets the times of a whole month by the days of the week. */
export function BatchPreferenceModal() {
  const {
    isVisible,
    blockOptionList,
    isFetching,
    isSaving,
    allDaysIsSelected,
    isDisabled,
    handleAddOption,
    handleChangeOption,
    handleDeleteOption,
    handleClose,
    handleOk,
  } = useBatchInputModal();
  return (
    <ModalWrapper
      disabled={isDisabled}
      isLoading={isFetching || isSaving}
      onClose={handleClose}
      onOk={handleOk}
      title={i18nKeys.TEACHER_PREFERENCE_BATCH_SETTING}
      visible={isVisible}
    >
      {isFetching ? (
        <Loading />
      ) : (
        blockOptionList.map((block, index) => (
          <TimeBlock
            key={index}
            block={block}
            onChange={(changed) => handleChangeOption(index, changed)}
            onDelete={() => handleDeleteOption(index)}
            takenDays={blockOptionList.toSpliced(index, 1).flatMap(({ days }) => days)}
          />
        ))
      )}
      <Button
        containerStyle={styles.add}
        disabled={allDaysIsSelected || isFetching}
        icon="zp-add"
        onPress={handleAddOption}
        title={i18nKeys.TEACHER_PREFERENCE_ADD_OPTION}
        type="outline"
      />
    </ModalWrapper>
  );
}

const styles = StyleSheet.create({ add: { alignSelf: 'flex-end', minHeight: 44 } });
