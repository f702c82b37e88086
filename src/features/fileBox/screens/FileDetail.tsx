import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import { Failure } from '@/components/LoadState';
import { SafeAreaView } from '@/components/SafeAreaView';
import { ScreenHeader } from '@/components/ScreenHeader';
import { colors } from '@/components/tokens';
import { useRouteParams } from '@/core/navigation';
import { i18nKeys } from '@/i18n';
import { CategoryCard } from '../detail/CategoryCard';
import { FileCard } from '../detail/FileCard';
import { HeaderRight } from '../detail/HeaderRight';
import { InfoCard } from '../detail/InfoCard';
import { useFileDetail } from '../detail/useFileDetail';
import { DirectoryDataProvider } from '../tree';

export function FileDetail() {
  const params = useRouteParams<'qKFileDetail'>();
  const [path, setPath] = useState(params.path);
  const { file, isFetching, error, refetch } = useFileDetail(params.id);
  return (
    <DirectoryDataProvider>
      <SafeAreaView style={styles.screen}>
        <ScreenHeader
          rightComponent={
            file && (
              <HeaderRight file={file} onRefetch={refetch} onUpdateFilePath={setPath} path={path} />
            )
          }
          title={i18nKeys.QK_FILE_BOX}
        />
        <ScrollView contentContainerStyle={styles.cards}>
          {isFetching && <ActivityIndicator size="large" style={styles.spinner} />}
          {error && !file && !isFetching && <Failure error={error} onRetry={refetch} />}
          {file && (
            <>
              <FileCard file={file} />
              {file.category && <CategoryCard category={file.category} />}
              <InfoCard file={file} path={path} />
            </>
          )}
        </ScrollView>
      </SafeAreaView>
    </DirectoryDataProvider>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colors.background.secondary },
  // The cards stay where they are when the file is loaded again.
  spinner: { position: 'absolute', zIndex: 1, top: 30, alignSelf: 'center' },
  cards: { alignSelf: 'center', gap: 12, width: '100%', maxWidth: 720, padding: 15 },
});
