import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { FieldGroup } from '@/components/Card';
import { Page } from '@/components/Page';
import { RightComponent } from '@/components/ScreenHeader';
import { i18nKeys } from '@/i18n';
import { Note } from './Note';
import type { useSubmit } from './useSubmit';

interface ApplyFormProps {
  title: string;
  sending: ReturnType<typeof useSubmit>;
  onSend: () => void;
  disabled?: boolean;
  /** What the institution says about such applications. */
  description?: string | null;
  /** Stands above the rows. */
  head?: ReactNode;
  children: ReactNode;
}

/** The frame of an application's rows. */
export function ApplyForm({
  title,
  sending: { isReady, isBusy, isCreating },
  onSend,
  disabled = false,
  description,
  head,
  children,
}: ApplyFormProps) {
  return (
    <Page
      column="form"
      contentStyle={styles.content}
      disabledGoBack={isCreating}
      isSaving={isBusy}
      rightComponent={
        <RightComponent
          disabled={disabled || !isReady}
          loading={isBusy}
          onPress={onSend}
          title={i18nKeys.QK_SEND}
        />
      }
      title={title}
    >
      <Note>{description}</Note>
      {head}
      <FieldGroup>{children}</FieldGroup>
    </Page>
  );
}

const styles = StyleSheet.create({ content: { gap: 12, padding: 16 } });
