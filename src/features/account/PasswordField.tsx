import { Input, type InputProps } from '@/components/Input';

/** The kit's field with what all passwords have in common. */
export const PasswordField = (props: InputProps) => (
  <Input autoComplete="new-password" secureTextEntry textContentType="password" {...props} />
);
