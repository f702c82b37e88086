import type { ReactNode } from 'react';
import { CheckBox } from '@/components/CheckBox';
import { i18nKeys } from '@/i18n';
import { Row } from '../rows';

export { rowStyles as styles } from '../rows';

export interface OptionalRowProps {
  label: string;
  tips?: string;
  useValue: boolean;
  onUseValueChange: (useValue: boolean) => void;
  disabled?: boolean;
  /** What there is to say once the row is used. */
  children?: ReactNode;
}

export const OptionalRow = ({
  useValue,
  onUseValueChange,
  disabled,
  children,
  ...row
}: OptionalRowProps) => (
  <>
    <Row {...row}>
      <CheckBox
        checked={useValue}
        disabled={disabled}
        iconRight
        onPress={onUseValueChange}
        text={i18nKeys.TEACHER_ATTENDANCE_ITEM_USE}
      />
    </Row>
    {useValue && children}
  </>
);
