import { colors } from './colors';

/** One colour per named field; a component's `theme` property replaces some of them. */
type Theme<Field extends string, OptionalField extends string = never> = Record<Field, string> &
  Partial<Record<OptionalField, string>>;

export type CheckboxTheme = Theme<'checkedColor' | 'uncheckedColor' | 'disabledColor'>;
export const checkbox: { default: CheckboxTheme } = {
  default: {
    checkedColor: colors.ui.primary,
    uncheckedColor: colors.icon.disabled,
    disabledColor: colors.icon.disabled,
  },
};

export type InputTheme = Theme<
  | 'color'
  | 'borderColor'
  | 'backgroundColor'
  | 'readOnlyBackgroundColor'
  | 'errorMsgColor'
  | 'eyeIconColor'
  | 'placeholderTextColor',
  'focusColor'
>;
export const input: { default: InputTheme; darkBlue: Partial<InputTheme> } = {
  default: {
    color: colors.text.primary,
    borderColor: colors.line.primary,
    backgroundColor: colors.background.primary,
    readOnlyBackgroundColor: colors.background.transparent,
    errorMsgColor: colors.text.invalid,
    eyeIconColor: colors.icon.eye,
    placeholderTextColor: colors.text.placeHolder,
  },
  darkBlue: {
    color: '#eee',
    backgroundColor: '#167F94',
    placeholderTextColor: '#bbb',
  },
};

export type SwitchTheme = Theme<'trackOnColor' | 'trackOffColor' | 'thumbColor'>;
export const toggleSwitch: { default: SwitchTheme } = {
  default: { trackOnColor: '#4cd964', trackOffColor: '#e3e3e3', thumbColor: '#fff' },
};

export type BadgeTheme = Theme<'backgroundColor' | 'borderColor'>;
export const badge: { default: BadgeTheme } = {
  default: { backgroundColor: '#ef473a', borderColor: 'white' },
};

export type ButtonTheme = Theme<
  'titleColor' | 'titleDisabledColor' | 'backgroundColor' | 'outlineColor',
  'iconColor' | 'loadingColor'
>;
export const button: { default: ButtonTheme; del: Partial<ButtonTheme> } = {
  default: {
    titleColor: colors.text.primary,
    titleDisabledColor: colors.text.disabled,
    backgroundColor: colors.ui.primary,
    outlineColor: colors.line.primary,
  },
  del: { backgroundColor: '#ef473a' },
};

export type ClassSelectorTheme = Theme<
  | 'color'
  | 'labelColor'
  | 'borderColor'
  | 'backgroundColor'
  | 'selectedBackgroundColor'
  | 'unSelectedIconColor'
  | 'selectedIconColor'
  | 'dropDownIconColor'
>;
export const commonClassSelector: { default: ClassSelectorTheme } = {
  default: {
    color: colors.text.primary,
    labelColor: colors.text.secondary,
    borderColor: colors.line.secondary,
    backgroundColor: colors.background.primary,
    selectedBackgroundColor: colors.background.primary,
    unSelectedIconColor: '#ebebeb',
    selectedIconColor: '#387ef5',
    dropDownIconColor: colors.icon.primary,
  },
};
export const singleClassSelector = commonClassSelector;
export const multipleClassSelector = commonClassSelector;

export type KidSelectorTheme = ClassSelectorTheme &
  Theme<
    | 'searchIconColor'
    | 'placeholderTextColor'
    | 'innerResultColor'
    | 'innerResultIconColor'
    | 'innerResultCapsuleBorderColor',
    'innerResultCapsuleColor'
  >;
export const kidSelector: { default: KidSelectorTheme } = {
  default: {
    ...commonClassSelector.default,
    searchIconColor: '#aaa',
    placeholderTextColor: colors.text.placeHolder,
    innerResultColor: colors.text.primary,
    innerResultIconColor: '#0992E9',
    innerResultCapsuleColor: undefined,
    innerResultCapsuleBorderColor: '#0992E9',
  },
};

export type TabViewTheme = Theme<'indicatorBgColor' | 'activeColor' | 'inactiveColor'>;
export const tabView: { default: TabViewTheme } = {
  default: {
    indicatorBgColor: colors.ui.primary,
    activeColor: colors.ui.primary,
    inactiveColor: colors.text.primary,
  },
};

export type VoiceTheme = Theme<
  'color' | 'activeColor' | 'disabledColor' | 'backgroundColor' | 'borderColor'
>;
export const voice: { default: VoiceTheme } = {
  default: {
    color: colors.icon.success,
    activeColor: colors.icon.primary,
    disabledColor: colors.icon.disabled,
    backgroundColor: colors.background.primary,
    borderColor: colors.line.primary,
  },
};

export type SingleSelectorModalTheme = Theme<
  'color' | 'borderColor' | 'backgroundColor' | 'selectedBackgroundColor' | 'iconColor'
>;
export const singleSelectorModal: { default: SingleSelectorModalTheme } = {
  default: {
    color: colors.text.primary,
    borderColor: colors.line.primary,
    backgroundColor: colors.background.primary,
    selectedBackgroundColor: '#f7f7f7',
    iconColor: '#387ef5',
  },
};

export type MultipleSelectorResultTheme = Theme<
  | 'containerBorderColor'
  | 'capsuleBackgroundColor'
  | 'capsuleBorderColor'
  | 'capsuleTextColor'
  | 'capsultDeleteIconColor',
  'containerBackgroundColor'
>;
export const multipleSelectorResult: { default: MultipleSelectorResultTheme } = {
  default: {
    containerBorderColor: colors.line.primary,
    containerBackgroundColor: undefined,
    capsuleBackgroundColor: colors.background.primary,
    capsuleBorderColor: '#0992E9',
    capsuleTextColor: colors.text.primary,
    capsultDeleteIconColor: '#0992E9',
  },
};

export const componentStyle = {
  checkbox,
  input,
  switch: toggleSwitch,
  badge,
  button,
  commonClassSelector,
  singleClassSelector,
  multipleClassSelector,
  kidSelector,
  tabView,
  voice,
  singleSelectorModal,
  multipleSelectorResult,
};
