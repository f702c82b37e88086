import { StyleSheet } from 'react-native';
import { Button, type ButtonProps } from '@/components/Button';
import { colors, font } from '@/components/tokens';
import { i18nKeys } from '@/i18n';
import { fittingTitle } from './fittingTitle';

export function RightComponent({
  title = i18nKeys.QK_OK,
  titleStyle,
  containerStyle,
  ...props
}: ButtonProps) {
  return (
    <Button
      title={title}
      hideTitleWhenLoading
      titleProps={fittingTitle}
      titleStyle={[styles.title, titleStyle]}
      containerStyle={[styles.button, containerStyle]}
      {...props}
    />
  );
}

const styles = StyleSheet.create({
  button: {
    maxWidth: '100%',
    height: '100%',
    justifyContent: 'center',
    paddingLeft: 0,
    paddingRight: 5,
  },
  title: { flexShrink: 1, color: colors.text.inverse, fontSize: font.size.xl },
});
