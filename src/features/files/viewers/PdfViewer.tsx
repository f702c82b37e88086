import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useConfirm } from '@/components/alerts';
import { SafeAreaView } from '@/components/SafeAreaView';
import { ScreenHeader } from '@/components/ScreenHeader';
import { colors } from '@/components/tokens';
import { useNavigation, useRouteParams } from '@/core/navigation';
import { openLink } from '@/core/openLink';
import { i18nKeys } from '@/i18n';
import { Pdf } from '@/platform/pdf';
import { PasswordConfirm } from './PasswordConfirm';
import { renderElsewhere, renderFailure, renderIndicator, renderLoading } from './states';
import { usePdfVisit } from './usePdfVisit';

export function PdfViewer() {
  const params = useRouteParams<'pdfViewer'>();
  const { uri, fileName, cache } = params;
  const navigation = useNavigation();
  const confirm = useConfirm(undefined, i18nKeys.QK_OPEN_LINK);
  const { visit, password, isAsking, canCache, hasFailed, hasViewer, retry, judge, enter } =
    usePdfVisit(params.password);
  const [place, setPlace] = useState<{ page: number; pageCount: number }>();

  function renderState() {
    if (!hasViewer) return renderElsewhere(uri);
    return hasFailed ? renderFailure(retry) : renderLoading();
  }

  return (
    <SafeAreaView>
      <ScreenHeader title={fileName} />
      <View style={styles.body}>
        <Pdf
          key={visit}
          uri={uri}
          cache={cache && canCache}
          password={password}
          loading={renderState()}
          onPageChange={(page, pageCount) => setPlace({ page, pageCount })}
          onPressLink={(url) => confirm(() => openLink(url))}
          onError={judge}
          style={styles.document}
        />
        {place && renderIndicator(place.page, place.pageCount)}
      </View>
      {isAsking && <PasswordConfirm onCancel={() => navigation.goBack()} onOk={enter} />}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1 },
  document: { flex: 1, backgroundColor: colors.background.lightGrey },
});
