import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { TabView } from '@/components/TabView';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { useStableCallback } from '@/core/hooks';
import { i18nKeys } from '@/i18n';
import { onCloseRequest } from '@/platform/backKey';
import { DAYCARE_INPUT_TYPE_LABEL_MAP, type TextType } from '../../rules/inputs';
import { InputType, type TemplateChoice } from '../../types';
import { TabTemplate } from './TabTemplate';
import { TabLastYear, TabRecent } from './TextTabs';

interface SelectorModalProps {
  inputType: TextType;
  kidId: number;
  onClose: () => void;
  onOk: (choices: TemplateChoice[]) => void;
}

/**
 * Offers ready texts for a field. It is part of the screen and no window, so that the screen in which a
 * template is written can cover it.
 */
export function SelectorModal({ inputType, kidId, onClose, onOk }: SelectorModalProps) {
  const [index, setIndex] = useState(0);
  const [showInstitutionTemplate, setShowInstitutionTemplate] = useState(true);
  const close = useStableCallback(onClose);
  useFocusEffect(useCallback(() => onCloseRequest(close), [close]));

  const actions = {
    onCancel: onClose,
    onOk(choices: TemplateChoice[]) {
      onOk(choices);
      onClose();
    },
  };
  const tabs = {
    recent: () => <TabRecent {...actions} inputType={inputType} />,
    template: () => (
      <TabTemplate
        {...actions}
        inputType={inputType}
        setShowInstitutionTemplate={setShowInstitutionTemplate}
        showInstitutionTemplate={showInstitutionTemplate}
      />
    ),
    lastYear: () => <TabLastYear {...actions} inputType={inputType} kidId={kidId} />,
  };
  // What is said about the growth goes on from the record of the year before by itself.
  const showLastYearTab = inputType !== InputType.kidRelated;
  const routes = [
    { key: 'recent', title: i18nKeys.KID_MANAGEMENT_TITLE_DAYCARE_DETAIL_RECENT },
    { key: 'template', title: i18nKeys.KID_MANAGEMENT_TITLE_DAYCARE_DETAIL_TEMPLATE },
    ...(showLastYearTab
      ? [{ key: 'lastYear', title: i18nKeys.KID_MANAGEMENT_TITLE_DAYCARE_DETAIL_OLD_YEAR }]
      : []),
  ];
  return (
    <View accessibilityViewIsModal role="dialog" style={styles.layer}>
      <Pressable accessible={false} onPress={onClose} style={styles.backdrop} tabIndex={-1} />
      <View style={styles.sheet}>
        <Text accessibilityRole="header" style={styles.title}>
          {DAYCARE_INPUT_TYPE_LABEL_MAP[inputType]}
        </Text>
        <TabView
          navigationState={{ index, routes }}
          onIndexChange={setIndex}
          renderScene={({ route }) => tabs[route.key as keyof typeof tabs]()}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'flex-end',
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  backdrop: StyleSheet.absoluteFill,
  sheet: {
    width: '100%',
    maxWidth: 720,
    height: '80%',
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    overflow: 'hidden',
    backgroundColor: colors.background.lightGrey,
  },
  title: {
    paddingHorizontal: 15,
    backgroundColor: colors.background.primary,
    fontSize: font.size.l,
    fontWeight: font.weight.bold,
    lineHeight: 50,
  },
});
