import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { customLeftPad } from '@/common/text';
import { Icon } from '@/components/Icon';
import { List } from '@/components/List';
import { Switch } from '@/components/Switch';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { useNavigation } from '@/core/navigation';
import { i18nKeys, useTranslate } from '@/i18n';
import { getMaxTeacherTemplateCode, MAX_CODE_LENGTH } from '../../inputs';
import { useInstitutionTemplate, useTeacherTemplateList } from '../../queries';
import type { DaycareTemplate, InputType, TemplateChoice } from '../../types';
import { ButtonActionContainer } from '../ButtonActionContainer';
import { TemplateRow } from './TemplateRow';
import type { TabProps } from './TextTab';
import { useTicks } from './useTicks';

interface TabTemplateProps extends TabProps {
  inputType: InputType;
  showInstitutionTemplate: boolean;
  setShowInstitutionTemplate: (isShown: boolean) => void;
}

type Row = { key: string; element?: ReactNode; template?: DaycareTemplate; isOwn?: boolean };

const toRows = (templates: DaycareTemplate[], isOwn: boolean): Row[] =>
  templates.length > 0
    ? templates.map((template) => ({ key: `${isOwn} ${template.id}`, template, isOwn }))
    : [{ key: `${isOwn}`, element: <TemplateEmptyItem /> }];

/** The teacher's own templates for the field, and those of the institution. */
export function TabTemplate({
  inputType,
  showInstitutionTemplate,
  setShowInstitutionTemplate,
  onCancel,
  onOk,
}: TabTemplateProps) {
  const navigation = useNavigation();
  const { isLoadingTeacherTemplate, teacherTemplateList } = useTeacherTemplateList(inputType);
  const { isLoadingInstitutionTemplate, institutionTemplateList } =
    useInstitutionTemplate(inputType);
  const { ticked, isTicked, toggle } = useTicks(
    teacherTemplateList,
    institutionTemplateList,
    showInstitutionTemplate,
  );
  const maxCode = getMaxTeacherTemplateCode(teacherTemplateList);
  const rows: Row[] = [
    {
      key: 'add',
      element: (
        <TemplateAddItem
          onPress={() => navigation.navigate('teacherTemplate', { inputType, maxCode })}
        />
      ),
    },
    ...toRows(teacherTemplateList, true),
    {
      key: 'switch',
      element: (
        <TemplateSwitchItem
          onChangeSwitchValue={setShowInstitutionTemplate}
          showTopBorder={teacherTemplateList.length > 0}
          switchValue={showInstitutionTemplate}
        />
      ),
    },
    ...(showInstitutionTemplate ? toRows(institutionTemplateList, false) : []),
  ];
  function draw({ template, isOwn }: Row) {
    if (!template) return null;
    const { id, code, content } = template;
    const templateType = isOwn ? 'TeacherTemplate' : 'InstitutionTemplate';
    const choice: TemplateChoice = { id, content, templateType };
    return (
      <TemplateRow
        code={customLeftPad(code, MAX_CODE_LENGTH)}
        isTicked={isTicked(choice)}
        onGotoDetail={
          isOwn
            ? () => navigation.navigate('teacherTemplate', { inputType, templateId: id })
            : undefined
        }
        onPress={() => toggle(choice)}
        text={content}
      />
    );
  }
  return (
    <>
      <List
        data={rows}
        keyExtractor={({ key }) => key}
        onRefresh={null}
        refreshing={isLoadingTeacherTemplate || isLoadingInstitutionTemplate}
        renderItem={({ item }) => <>{item.element ?? draw(item)}</>}
      />
      <ButtonActionContainer
        okText={i18nKeys.QK_SAVE}
        onCancel={onCancel}
        onOk={() => onOk(ticked)}
      />
    </>
  );
}

const TemplateEmptyItem = () => <Text style={styles.empty}>{i18nKeys.QK_DATA_NOT_EXIST}</Text>;

const TemplateAddItem = ({ onPress }: { onPress: () => void }) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={({ pressed }) => [styles.head, pressed && styles.pressed]}
  >
    <Text style={styles.title}>{i18nKeys.DAYCARE_PERSONAL_TEMPLATE}</Text>
    <Icon color={colors.ui.primary} name="zp-add2" size={28} />
  </Pressable>
);

interface TemplateSwitchItemProps {
  switchValue: boolean;
  onChangeSwitchValue: (isShown: boolean) => void;
  /** Sets it off from the rows before it. */
  showTopBorder: boolean;
}

function TemplateSwitchItem({
  switchValue,
  onChangeSwitchValue,
  showTopBorder,
}: TemplateSwitchItemProps) {
  const translate = useTranslate();
  return (
    <View style={[styles.head, showTopBorder && styles.apart]}>
      <Text style={styles.title}>{i18nKeys.DAYCARE_COMMON_TEMPLATE}</Text>
      <Switch
        accessibilityLabel={translate(i18nKeys.DAYCARE_COMMON_TEMPLATE)}
        onValueChange={onChangeSwitchValue}
        value={switchValue}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 50,
    paddingHorizontal: 15,
    borderBottomWidth: 1,
    borderColor: colors.line.secondary,
    backgroundColor: colors.background.primary,
  },
  apart: { marginTop: 10, borderTopWidth: 1 },
  pressed: { backgroundColor: colors.background.blueItem },
  title: { fontWeight: font.weight.bold },
  empty: { paddingVertical: 16, color: colors.text.third, textAlign: 'center' },
});
