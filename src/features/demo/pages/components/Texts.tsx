import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { i18nKeys } from '@/i18n';
import { DemoPage } from '../../components/DemoPage';
import { DemoSection } from '../../components/DemoSection';

const sizes = Object.entries(font.size).sort(([, a], [, b]) => b - a);

export function Texts() {
  return (
    <DemoPage title="Text">
      <DemoSection>
        {sizes.map(([name, size]) => (
          <Text key={name} style={{ fontSize: size }}>
            {`Text with fontSize: ${name} (${size})`}
          </Text>
        ))}
      </DemoSection>
      <DemoSection>
        <Text>default Text</Text>
        <Text style={{ color: colors.text.success }}>{i18nKeys.QK_BUS}</Text>
        <Text style={{ color: colors.text.error }}>{i18nKeys.QK_BUS}</Text>
        <Text style={{ color: colors.text.disabled }}>{i18nKeys.QK_BUS}</Text>
        <Text suffix="suffix">1</Text>
        <Text suffix="suffix">{1}</Text>
        <Text suffix="suffix">{undefined}</Text>
        <Text suffix="suffix" />
        <Text suffix="suffix">{null}</Text>
      </DemoSection>
    </DemoPage>
  );
}
