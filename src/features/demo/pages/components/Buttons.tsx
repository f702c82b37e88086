import { StyleSheet, View } from 'react-native';
import { Button, type ButtonProps } from '@/components/Button';
import { Icon } from '@/components/Icon';
import { colors } from '@/components/tokens';
import { DemoPage } from '../../components/DemoPage';
import { DemoSection } from '../../components/DemoSection';

const { success, error } = colors.text;
const redSpinner = { color: error };

const wrapping: ButtonProps[][] = [
  [
    { icon: 'zt-confirm' },
    { disabled: true },
    { loading: true, theme: { backgroundColor: success } },
    { loading: true, hideTitleWhenLoading: true },
  ],
  [
    { type: 'outline', icon: 'zp-shrink', iconRight: true, theme: { iconColor: error } },
    { type: 'outline', disabled: true },
    { type: 'outline', loading: true, loadingRight: true, theme: { loadingColor: success } },
    { type: 'outline', loading: true, hideTitleWhenLoading: true, loadingProps: redSpinner },
  ],
  [
    { type: 'clear', icon: 'zp-favorites' },
    { type: 'clear', disabled: true },
    { type: 'clear', loading: true },
    { type: 'clear', loading: true, hideTitleWhenLoading: true, loadingProps: redSpinner },
  ],
];

const onePerLine: ButtonProps[] = [
  { disabled: true },
  { loading: true, loadingRight: true, containerStyle: { backgroundColor: error } },
  { type: 'outline', disabled: true, icon: 'text' },
  { type: 'outline', loading: true },
  { loading: true, hideTitleWhenLoading: true, loadingProps: redSpinner },
  { type: 'outline', loading: true, hideTitleWhenLoading: true, loadingProps: redSpinner },
  {
    iconComponent: (
      <View style={{ flexDirection: 'row' }}>
        <Icon name="zt-details" color="white" size={25} />
        <Icon name="zt-details" color="white" size={25} />
      </View>
    ),
  },
];

export function Buttons() {
  return (
    <DemoPage title="Button">
      {wrapping.map((row, index) => (
        <DemoSection key={index} style={styles.wrapping}>
          {row.map((props, place) => (
            <Button key={place} title="Button" {...props} />
          ))}
        </DemoSection>
      ))}
      <DemoSection style={styles.row}>
        <Button title="Button" fullWidth icon="zp-phone" />
      </DemoSection>
      <DemoSection>
        {onePerLine.map((props, place) => (
          <Button key={place} title="Button" {...props} />
        ))}
      </DemoSection>
    </DemoPage>
  );
}

const styles = StyleSheet.create({
  wrapping: { flexDirection: 'row', flexWrap: 'wrap' },
  row: { flexDirection: 'row' },
});
