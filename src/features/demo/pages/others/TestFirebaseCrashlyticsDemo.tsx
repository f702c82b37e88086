import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '@/components/Button';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { crashReports } from '@/platform/crashReports';
import { DemoPage } from '../../components/DemoPage';
import { DemoSection } from '../../components/DemoSection';

const { success, error, invalid, inverse } = colors.text;
const screen = 'TestFirebaseCrashlyticsDemo';

function crash() {
  crashReports.log('User triggered a crash');
  crashReports.setAttribute('demo_screen', screen);
  crashReports.setAttribute('triggered_by', 'user_button_press');
  crashReports.crash();
}

function throwError() {
  crashReports.log('User triggered a script error');
  crashReports.setAttribute('error_type', 'script');
  crashReports.setAttribute('demo_screen', screen);
  throw new Error(`A test error of ${screen}`);
}

export function TestFirebaseCrashlyticsDemo() {
  const [hasCrashed, setHasCrashed] = useState(false);
  const [isEnabled, setIsEnabled] = useState(false);
  useEffect(() => {
    async function ask() {
      setIsEnabled(crashReports.isEnabled());
      setHasCrashed(await crashReports.hasCrashedBefore());
    }
    void ask();
  }, []);
  return (
    <DemoPage title="Firebase Crashlytics Demo">
      <Text style={styles.title}>Firebase Crashlytics Test</Text>
      <DemoSection>
        <Text>
          {'Previous session crash status: '}
          <Text style={[styles.bold, { color: hasCrashed ? error : success }]}>
            {hasCrashed ? 'CRASHED' : 'No crash detected'}
          </Text>
        </Text>
      </DemoSection>
      <DemoSection>
        <Text>
          {'Crashlytics collection: '}
          <Text style={{ color: isEnabled ? success : error }}>
            {isEnabled ? 'ENABLED' : 'DISABLED'}
          </Text>
        </Text>
      </DemoSection>
      <Text>
        This screen demonstrates how to trigger crashes that will be reported to Firebase
        Crashlytics.
      </Text>
      <Button
        containerStyle={{ backgroundColor: error }}
        onPress={crash}
        title="Trigger Native Crash"
        titleStyle={{ color: inverse }}
      />
      <Button
        containerStyle={{ backgroundColor: invalid }}
        onPress={throwError}
        title="Trigger Script Error"
        titleStyle={{ color: inverse }}
      />
      <Text style={styles.note}>
        Note: Triggering a native crash will immediately close the app. The crash report will be
        sent to Firebase the next time you open the app.
      </Text>
    </DemoPage>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: font.size.xl, fontWeight: font.weight.bold },
  bold: { fontWeight: font.weight.bold },
  note: { fontSize: font.size.s, color: colors.text.third },
});
