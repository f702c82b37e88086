import { Input, type InputProps } from '@/components/Input';
import { i18nKeys } from '@/i18n';

const emailRules = { configs: ['required', 'email'], msg: '' } as const;

/** The kit's field with what all mail addresses have in common. */
export const EmailField = ({ onChangeText, ...props }: InputProps) => (
  <Input
    autoComplete="email"
    inputMode="email"
    // Keyboards add a blank behind a completed address.
    onChangeText={(text) => onChangeText?.(text.trim())}
    placeholder={i18nKeys.QK_EMAIL_ADDRESS}
    validators={emailRules}
    {...props}
  />
);
